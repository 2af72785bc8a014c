import type { ServerInfoVo } from '../tables/records/ServerInfoVo';
import type { PlayerData } from './PlayerData';

const NONE = '无';

interface Moment {
  /** Set when the role has just been created and owns nothing yet. */
  isCreate?: boolean;
  /** The new level, when the record still has the old one. */
  level?: bigint;
}

/** Describes the player's role as JSON for the native shell. */
export function roleReport(
  player: PlayerData,
  server: ServerInfoVo | undefined,
  { isCreate = false, level = player.level }: Moment = {},
): string {
  const { gems, vipId, clanId } = player;
  const id = String(player.playerId);
  return JSON.stringify({
    serverID: server?.serverId ? String(server.serverId) : 0,
    serverName: server?.serverName ?? '',
    gameRoleName: player.playerName,
    gameRoleID: id,
    gameRoleBalance: isCreate ? 0 : String(gems ?? 0),
    vipLevel: isCreate ? 0 : String(vipId === undefined ? 0 : vipId - 1n),
    gameRoleLevel: String(level ?? 0),
    roleCreateTime: String(BigInt(player.createTime) * 1000n),
    partyId: clanId === undefined ? 0 : String(clanId),
    partyName: clanId === undefined ? NONE : player.clansName,
    gameRoleGender: player.gender === 1 ? '男' : '女',
    gameRolePower: String(player.force ?? 0),
    partyRoleId: id,
    professionId: 0,
    profession: NONE,
    friendlist: NONE,
  });
}
