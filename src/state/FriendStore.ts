/*
 * Keeps the player's relations as three dictionaries keyed by player id, plus a fourth with gifts,
 * and brings them in line with the server's messages. A full message refills all four. After that,
 * an operation message moves, removes or blocks players, and a gift message updates one friend in
 * place. The handlers change the data first and fire their events last, so listeners read the new
 * lists.
 */
import { EventManager, fire } from '../core/EventManager';
import { FriendAct, FriendListType, FriendOperation } from '../core/enums';
import { Dictionary, type DictionaryKey } from '../engine/platform/dictionary';
import type { ResFriendAllInfo, ResFriendGift, ResFriendOperation } from '../net/messages';
import { DragonStore } from './DragonStore';
import { FriendGiftVo } from './values/FriendGiftVo';
import { FriendVo } from './values/FriendVo';

const { FRIEND, APPLY, BLACK_LIST } = FriendListType;

const changeEvents = {
  [FRIEND]: EventManager.FRIEND_UPDATE,
  [APPLY]: EventManager.FRIEND_APPLY_UPDATE,
  [BLACK_LIST]: EventManager.FRIEND_BLACK_LIST_UPDATE,
};

const fireChanges = (...lists: FriendListType[]): void => {
  for (const list of lists) fire(changeEvents[list]);
};

/** The player's friends, friend applications and block list. */
export class FriendStore extends DragonStore {
  readonly friendDic = new Dictionary<FriendVo>();
  readonly friendApplyDic = new Dictionary<FriendVo>();
  readonly blackListDic = new Dictionary<FriendVo>();
  /** Gifts given today, by gift id. */
  readonly giftInfoDic = new Dictionary<FriendGiftVo>();

  /**
   * Fires no event, so callers must do that themselves. Operations other than ADD and DEL leave
   * the list as it is.
   */
  setFriendInfo(listType: FriendListType, operation: FriendOperation, friendVo: FriendVo): void {
    const list = this.listOf(listType);
    if (operation === FriendOperation.ADD) list.set(friendVo.playerId, friendVo);
    else if (operation === FriendOperation.DEL) list.remove(friendVo.playerId);
  }

  getFriendInfoById(playerId: DictionaryKey, listType: FriendListType): FriendVo | undefined {
    return this.listOf(listType).get(playerId);
  }

  getGiftInfoById(giftId: number): FriendGiftVo | undefined {
    return this.giftInfoDic.get(giftId);
  }

  onWebSocketResFriendAllInfo({ friendList, applyList, blackList, giftInfoList }: ResFriendAllInfo): void {
    // The message is a full snapshot: without clearing, entries missing from it would stay. The
    // dictionaries themselves are kept, so references to them remain valid.
    for (const dic of [this.friendDic, this.friendApplyDic, this.blackListDic, this.giftInfoDic]) dic.clear();
    for (const info of friendList) this.friendDic.set(info.playerId, new FriendVo(info));
    for (const info of applyList) this.friendApplyDic.set(info.playerId, new FriendVo(info));
    for (const info of blackList) this.blackListDic.set(info.playerId, new FriendVo(info));
    for (const gift of giftInfoList) this.giftInfoDic.set(gift.configId, new FriendGiftVo(gift));
    fireChanges(FRIEND);
  }

  onWebSocketResFriendOperation({ type, toPlayerId }: ResFriendOperation): void {
    // The result of the move or removal tells whether the player was found, so an answer about an
    // unknown id ends here without an event.
    if (type === FriendAct.AGREE && this.move(toPlayerId, APPLY, FRIEND)) fireChanges(FRIEND, APPLY);
    else if (type === FriendAct.REFUSE) this.refuse(toPlayerId);
    else if (type === FriendAct.BLOCK) this.block(toPlayerId);
    else if (type === FriendAct.UNBLOCK && this.blackListDic.remove(toPlayerId)) fireChanges(BLACK_LIST);
    else if (type === FriendAct.PART && this.friendDic.remove(toPlayerId)) fireChanges(FRIEND);
  }

  onWebSocketResFriendGift({ friendInfo, giftInfo }: ResFriendGift): void {
    const friend = friendInfo && this.friendDic.get(friendInfo.playerId);
    if (!friend) return;
    // Updates the counts of gifts that the friend already has, matched by configId. Gifts found
    // only in the message are not added.
    for (const gift of friend.giftInfoList) {
      const given = friendInfo.giftInfoList.find(({ configId }) => configId === gift.configId);
      if (given) gift.num = given.num;
    }
    const { fashionBody, force, lv, near, vipId, time } = friendInfo;
    // Writes into the stored object instead of replacing it, so whoever holds it sees the new
    // values. Its id and gift list stay.
    Object.assign(friend, { fashionBody, force, lv, near, vipId, time });
    if (giftInfo) this.giftInfoDic.set(giftInfo.configId, new FriendGiftVo(giftInfo));
    fireChanges(FRIEND);
    fire(EventManager.FRIEND_GIFT_UPDATE, friend);
  }

  /** Id 0 refuses all applications. */
  private refuse(playerId: bigint): void {
    if (playerId === 0n) this.friendApplyDic.clear();
    else if (!this.friendApplyDic.remove(playerId)) return;
    fireChanges(APPLY);
  }

  /**
   * Looks among the friends first, then among the applicants, and fires only the event of the list
   * that loses the player. A stranger gets an entry with nothing but the id, and a player who is
   * already blocked keeps the existing one, both without an event.
   */
  private block(playerId: bigint): void {
    if (this.move(playerId, FRIEND, BLACK_LIST)) fireChanges(FRIEND);
    else if (this.move(playerId, APPLY, BLACK_LIST)) fireChanges(APPLY);
    else if (!this.blackListDic.has(playerId)) this.blackListDic.set(playerId, new FriendVo({ playerId }));
  }

  private listOf(listType: FriendListType): Dictionary<FriendVo> {
    return { [FRIEND]: this.friendDic, [APPLY]: this.friendApplyDic, [BLACK_LIST]: this.blackListDic }[listType];
  }

  /**
   * Returns false and leaves both lists alone if the player is not in the source list. Otherwise
   * the same object changes lists, so its details are kept.
   */
  private move(playerId: bigint, from: FriendListType, to: FriendListType): boolean {
    const friend = this.listOf(from).get(playerId);
    if (!friend) return false;
    this.setFriendInfo(from, FriendOperation.DEL, friend);
    this.setFriendInfo(to, FriendOperation.ADD, friend);
    return true;
  }
}
