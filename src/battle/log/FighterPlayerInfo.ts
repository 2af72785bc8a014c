/*
 * Turns a player message into a role identified by the player's id as text.
 */
import type { FighterPlayerInfo as Message } from '../../net/messages';
import { BaseRoleVo } from '../../state';

/** A player in a fight log. */
export class FighterPlayerInfo extends BaseRoleVo {
  playerId = 0n;
  playerName = '';
  fashionBody = 0;
  fashionHand = 0;
  maxMp = 0;
  /** 0 female, 1 male. */
  gender = 0;

  constructor(player: Message) {
    super();
    // Runs after the field defaults are set, which would otherwise overwrite parsed values.
    this.parseBaseData(player);
    this.roleId = String(player.playerId);
  }
}
