import { RoleAttributeType as Attribute } from '../../src/core/enums/RoleAttributeType.ts';
import type { Player } from '../Player.ts';

/** Fields that describe a player to others. Each message takes those it has. */
export const faceOf = (player: Player) => ({
  playerId: player.id,
  playerName: player.state.name,
  gender: player.state.gender,
  lv: player.attribute(Attribute.LV),
  force: player.attribute(Attribute.FORCE),
  vipId: player.attribute(Attribute.VIP),
  /** Time of the last logout; 0 while online. Residents always appear online. */
  time: player.isResident ? 0 : player.state.leftAt,
});
