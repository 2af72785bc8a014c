/*
 * Shows another player's card with the lineup and the buttons that fit the relation to that
 * player. initView builds the view, connects the buttons and calls refill, which can also be
 * called later to show somebody else. refill stores the look first, because the playerId getter
 * and showActions read it from there. The spine figures are owned by this screen and are disposed
 * before each new team and on closing.
 */
import { FriendAct, FriendListType, LookPlayerType, SoundsManager } from '../../core';
import { ClientSender, type FriendPetInfo } from '../../net';
import { arenaRanks, GameDataManager } from '../../state';
import { CommonUtil, LayerManager, NoticeBtnViewMgr, Screen } from '../../ui';
import { UIRole } from '../../ui/roles';
import { clanText, tidy } from '../../ui/tidy';
import type { FriendDetailVo } from '../FriendDetailVo';
import { BUTTON_PLACES, LookPlayerViewUI } from './LookPlayerViewUI';
import { type PlayerAction, playerActions, type Relation } from './playerActions';

/** Higher ids belong to players. */
const LAST_SYSTEM_ID = 10_000n;

const DRAGON_SCALE = 0.44;
const PLAYER_FIGURE = { x: 76, y: 372 } as const;

/**
 * Names every button, so that showActions can also hide those that do not apply.
 */
const actions: readonly PlayerAction[] = ['btnDel', 'btnBlackMenu', 'btnAddFriend', 'btnChallenge', 'btnPK'];

/**
 * The friend list is asked before the black list, so a player on both counts as a friend.
 */
function relationOf(playerId: bigint): Relation {
  const state = GameDataManager.ins;
  if (playerId === state.selfPlayerData.playerId) return 'self';
  if (state.getFriendInfoById(playerId, FriendListType.FRIEND)) return 'friend';
  return state.getFriendInfoById(playerId, FriendListType.BLACK_LIST) ? 'blocked' : 'stranger';
}

interface Look {
  readonly lookType: LookPlayerType;
  readonly playerDetailInfo: FriendDetailVo;
}

/** The card of another player. It opens above every screen. */
export class LookPlayerView extends Screen<LookPlayerViewUI> {
  private figures: UIRole[] = [];

  constructor(
    _row: undefined,
    private look: Look,
  ) {
    super();
  }

  override refill(look: Look): void {
    this.look = look;
    const { view } = this;
    const { playerId, playerName, lv, force, clanName, gender, petlist } = look.playerDetailInfo;
    view.lblName.text = tidy(playerName);
    view.lblLv.text = lv;
    view.lblId.text = playerId;
    view.lblForce.text = force;
    view.lblTribe.text = clanText(clanName);
    this.showTeam(gender, petlist);
    this.showActions(relationOf(playerId));
  }

  protected initView(): void {
    const view = this.show(new LookPlayerViewUI(), LayerManager.TIP_LAYER);
    this.closeBeside();
    this.closeForOthers();
    this.closeWith(view.btnClose);
    // The handlers are passed unbound and use this, so tap has to call them on the screen.
    this.tap(view.btnAddFriend, this.onAddFriend);
    this.tap(view.btnBlackMenu, this.onBlock);
    this.tap(view.btnDel, this.onDelete);
    this.tap(view.btnChallenge, this.onChallenge);
    this.tap(view.btnPK, this.onDuel);
    SoundsManager.ins.playEffect('window_popup');
    this.refill(this.look);
  }

  protected override closing(): void {
    this.clearTeam();
  }

  private get playerId(): bigint {
    return this.look.playerDetailInfo.playerId;
  }

  /**
   * splice(0) empties the list while handing out its figures, so a second call finds nothing to
   * dispose.
   */
  private clearTeam(): void {
    for (const figure of this.figures.splice(0)) figure.dispose();
  }

  private showTeam(gender: number, dragons: readonly FriendPetInfo[]): void {
    const { sprSpine, stands } = this.view;
    this.clearTeam();
    // The stands set the limit: with three dragons the last two are hidden, and a sixth dragon
    // would be left out.
    for (const [i, stand] of stands.entries()) {
      const dragon = dragons[i];
      stand.visible = dragon !== undefined;
      if (!dragon) continue;
      const { configId, image, force, qualityId } = dragon;
      stand.lblPower.text = force;
      stand.clip_quality.index = CommonUtil.quaIdToNum(qualityId) ?? -1;
      const figure = new UIRole(configId, false, image);
      // sprSpine and the box of the stands have the same origin, so the stand's coordinates fit
      // here unchanged. The negative x scale mirrors the dragon.
      figure.addParent(sprSpine, stand.x, stand.y - 4, -DRAGON_SCALE, DRAGON_SCALE);
      this.figures.push(figure);
    }
    const player = new UIRole(gender);
    player.addParent(sprSpine, PLAYER_FIGURE.x, PLAYER_FIGURE.y);
    this.figures.push(player);
  }

  private showActions(relation: Relation): void {
    const { view } = this;
    const shown = playerActions(this.look.lookType, relation);
    for (const action of actions) view[action].visible = shown.includes(action);
    // The main action is last in the list but first in BUTTON_PLACES. For a friend from the chat,
    // btnPK gets x 433, btnBlackMenu 241 and btnDel 103. The copy keeps reverse from changing the
    // list itself.
    for (const [i, action] of [...shown].reverse().entries()) Object.assign(view[action], BUTTON_PLACES[i]);
    // Set on every refill, which also enables a button again that was disabled by a tap for the
    // previous player.
    view.btnAddFriend.disabled = relation === 'blocked';
    view.btnBlackMenu.disabled = relation === 'blocked';
  }

  /** Stays disabled until the card shows another player, so that the request is sent once. */
  private onAddFriend(): void {
    if (this.playerId > LAST_SYSTEM_ID) ClientSender.reqFriendApply(this.playerId);
    this.view.btnAddFriend.disabled = true;
  }

  private onBlock(): void {
    // For an id of 10000 or below nothing is sent, yet the button is disabled all the same.
    if (this.playerId > LAST_SYSTEM_ID) ClientSender.reqFriendOperation(FriendAct.BLOCK, this.playerId);
    this.view.btnBlackMenu.disabled = true;
  }

  private onDelete(): void {
    ClientSender.reqFriendOperation(FriendAct.PART, this.playerId);
    this.dispose();
  }

  private onChallenge(): void {
    // An arena fight also sends both ranks, read from the shared arenaRanks at the moment of the
    // tap.
    if (this.look.lookType === LookPlayerType.ARENA)
      ClientSender.reqArenaFight(this.playerId, arenaRanks.LOOK_PLAYER_RANK, arenaRanks.SELF_RANK);
    else ClientSender.reqFriendFight(this.playerId);
    this.dispose();
  }

  private onDuel(): void {
    // The id is taken before the card closes, so the last step does not depend on a disposed
    // screen. Without duels the card closes and nothing opens.
    const { playerId } = this;
    this.dispose();
    NoticeBtnViewMgr.ins.duels?.showDepositView(playerId);
  }
}
