// biome-ignore lint/suspicious/noEmptyInterface: `payloads.ts` extends it with types of upper layers.
export interface Payloads {}

/** The payload type of an event. */
export type Payload<Name extends string> = Name extends keyof Payloads ? Payloads[Name] : undefined;

/** The payload argument; optional for events without one. */
type Sent<Name extends string> = undefined extends Payload<Name> ? [data?: Payload<Name>] : [data: Payload<Name>];

/**
 * One registration. The list of an event and the copy that a running dispatch works through share
 * these objects, so a change to `gone` is seen in both.
 */
interface Listener {
  /**
   * Serves as `this` in the call and as the key for removal, compared by identity.
   */
  owner: object;
  /**
   * Untyped, because one map holds the listeners of all events. The payload is checked against the
   * event's name in `addEvent` and `dispatchEvent`.
   */
  call: (data?: any) => unknown;
  /**
   * Set when the listener is removed by owner, for a dispatch that still has it in its copy.
   */
  gone: boolean;
}

/** The global event bus of the client. */
export class EventManager {
  /**
   * The constants are the keys of the listener map. As `static readonly` strings they keep their
   * literal types, which lets `Payload` find the type of the data. Two constants with the same
   * value would be one event.
   */
  static readonly ENEMY_RUNTO_COMPLETE = 'ENEMY_RUNTO_COMPLETE';
  static readonly HERO_RUNTO_COMPLETE = 'HERO_RUNTO_COMPLETE';
  static readonly ENEMY_ATT_COMPLETE = 'ENEMY_ATT_COMPLETE';
  static readonly CHALLENGE_BOSS = 'CHALLENGE_BOSS';
  static readonly CHALLENGE_BOSS_READY = 'CHALLENGE_BOSS_READY';
  static readonly SERVER_CONNECTED = 'SERVER_CONNECTED';
  static readonly TEST_CHANGE_ROLE_SCALE = 'TEST_CHANGE_ROLE_SCALE';
  static readonly TEST_LIST_SCRALE_RENDER = 'TEST_LIST_SCRALE_RENDER';
  static readonly CHOICE_CHALLEGEN_GATE = 'CHOICE_CHALLEGEN_GATE';
  static readonly REPORT_DATA_UPDATE = 'REPORT_DATA_UPDATE';
  /**
   * An event is known by its value, here `GLOD_UPDATE`, and not by the name of the constant. A key
   * in `Payloads` has to use the value.
   */
  static readonly GOLD_UPDATE = 'GLOD_UPDATE';
  static readonly BOTTOM_BTN_SELECT = 'BOTTOM_BTN_SELECT';
  static readonly BOTTOM_BTN_VIEW_SHOW = 'BOTTOM_BTN_VIEW_SHOW';
  static readonly TOP_VIEW_SHOW = 'TOP_VIEW_SHOW';
  static readonly BAG_NEW_STATE_UPDATE = 'BAG_NEW_STATE_UPDATE';
  static readonly BAG_UPDATE = 'BAG_UPDATE';
  static readonly FOOD_UPDATE = 'FOOD_UPDATE';
  static readonly PET_EXP_CHANGED = 'PET_EXP_CHANGED';
  static readonly OPEN_HERO_AND_CHILD_VIEW = 'OPEN_HERO_AND_CHILD_VIEW';
  static readonly OPEN_FEED_VIEW = 'OPEN_FEED_VIEW';
  static readonly SWEEP_BUY_TIME_CHANGE = 'SWEEP_BUY_TIME_CHANGE';
  static readonly SWEEP_RES_TIME_CHANGE = 'SWEEP_RES_TIME_CHANGE';
  static readonly PET_EQUIP_CHANGE = 'PET_EQUIP_CHANGE';
  static readonly EQUIP_LOCK_CHANGE = 'EQUIP_LOCK_CHANGE';
  static readonly MAIL_UPDATE = 'MAIL_UPDATE';
  static readonly MAIL_GET = 'MAIL_GET';
  static readonly MAIL_NEW_STATE_UPDATE = 'MAIL_NEW_STATE_UPDATE';
  static readonly FRIEND_UPDATE = 'FRIEND_UPDATE';
  static readonly FRIEND_APPLY_UPDATE = 'FRIEND_APPLY_UPDATE';
  static readonly FRIEND_GIFT_UPDATE = 'FRIEND_GIFT_UPDATE';
  static readonly FRIEND_BLACK_LIST_UPDATE = 'FRIEND_BLACK_LIST_UPDATE';
  static readonly FRIEND_USE_MONEY_UPDATE = 'FRIEND_USE_MONEY_UPDATE';
  static readonly RES_PET_REQ_MATING = 'RES_PET_REQ_MATING';
  static readonly CHAT_MSG_UPDATE = 'CHAT_MSG_UPDATE';
  static readonly SYSTEM_NOTICE_UPDATE = 'SYSTEM_NOTICE_UPDATE';
  static readonly PRIVATE_CHAT_UPDATE = 'PRIVATE_CHAT_UPDATE';
  static readonly PRIVATE_CHAT_NEW_UPDATE = 'PRIVATE_CHAT_NEW_UPDATE';
  static readonly SHOW_CLAN_DETAIL = 'SHOW_CLAN_DETAIL';
  static readonly ENTER_IN_CLAN = 'ENTER_IN_CLAN';
  static readonly MEMBER_JOB_CHANGE = 'MEMBER_JOB_CHANGE';
  static readonly SELF_JOB_CHANGE = 'SELF_JOB_CHANGE';
  static readonly EXIT_CLAN = 'EXIT_CLAN';
  static readonly UPDATE_DONATE_LOGS = 'UPDATE_DONATE_LOGS';
  /**
   * Carries a pair of title and text. The screen of the clan's buildings both fires it and listens
   * to it.
   */
  static readonly SHOW_BUILD_EXPLAIN = 'SHOW_BUILD_EXPLAIN';
  static readonly SHOW_ENEMY_ARRAY = 'SHOW_ENEMY_ARRAY';
  static readonly SHOW_SHOPER = 'SHOW_SHOPER';
  static readonly MODULE_OPEN_UPDATE = 'MODULE_OPEN_UPDATE';
  static readonly NEW_GUIDE_COMPLETE = 'NEW_GUIDE_COMPLETE';
  static readonly ENTER_CLAN = 'ENTER_CLAN';
  static readonly PET_MATING_SUCCESS = 'PET_MATING_SUCCESS';
  static readonly PET_REGISTER_CANCEL_SUCCESS = 'PET_REGISTER_CANCEL_SUCCESS';
  static readonly PET_APPLY_MATING_SUCCESS = 'PET_APPLY_MATING_SUCCESS';
  static readonly PET_REGISTER_SUCCESS = 'PET_REGISTER_SUCCESS';
  static readonly PREVIEW_CLOSE = 'PREVIEW_CLOSE';
  static readonly OPEN_EGG = 'OPEN_EGG';
  /** A registration has ended, or an application was turned down. */
  static readonly DRAGON_HOUSE_UPDATE = 'DRAGON_HOUSE_UPDATE';
  static readonly PVE_BOSS_BLOOD_VISIBLE = 'PVE_BOSS_BLOOD_VISIBLE';
  static readonly PVE_BOSS_BLOOD_UPDATE = 'PVE_BOSS_BLOOD_UPDATE';
  static readonly PVE_BOSS_BLOOD_ATK_UPDATE = 'PVE_BOSS_BLOOD_ATK_UPDATE';
  static readonly UPDATE_PLAYER_INFO = 'UPDATE_PLAYER_INFO';
  static readonly UPDATE_FORCE_REWARD = 'UPDATE_RORCE_REWARD';
  static readonly UPDATE_ONLINE_REWARD = 'UPDATE_ONLINE_REWARD';
  static readonly UPDATE_FRIST_REWARD = 'UPDATE_FRIST_REWARD';
  /** The player has returned from another app or from a view of the native shell. */
  static readonly APP_IN_FRONT = 'APP_IN_FRONT';
  static readonly UPDATE_PAY_INFO = 'UPDATE_PAY_INFO';
  static readonly UPDATE_GOODS_BUY = 'UPDATE_GOODS_BUY';
  static readonly PLAYERVIAGE_HAVE_NEW = 'PLAYERVIAGE_HAVE_NEW';
  static readonly PET_SKILL_COUNT_CHANGE = 'PET_SKILL_COUNT_CHANGE';
  static readonly BATTLE_VISIBLE_VIEW = 'BATTLE_VISIBLE_VIEW';
  static readonly FRIEND_APPLY_NEW = 'FRIEND_APPLY_NEW';
  static readonly HERO_FORCE_CHANGE = 'HERO_FORCE_CHANGE';
  static readonly ROLE_LEVEL_UP = 'ROLE_LEVEL_UP';
  static readonly PET_LEVEL_UP = 'PET_LEVEL_UP';
  static readonly EQUIP_INTENSIFY_SUCCESSED = 'EQUIP_INTENSIFY_SUCCESSED';
  static readonly EROLE_PROPERTY_CHANGE = 'EROLE_PROPERTY_CHANGE';
  static readonly SCENE_ID_CHANGED = 'SCENE_ID_CHANGED';

  /**
   * The instance that `fire` uses. Listeners added to another instance would not hear its events.
   */
  static readonly ins = new EventManager();

  /**
   * Listeners by event, in the order in which they were added. An event has an entry only while
   * its list is not empty, which `hasEvent` relies on.
   */
  private readonly eventObj = new Map<string, Listener[]>();

  /** Adds a listener. If it is added twice, it is called twice. */
  addEvent<Name extends string>(type: Name, owner: object, call: (data: Payload<Name>) => unknown): void {
    // A new record for each call, even with the same owner and function, so each registration has
    // its own `gone`.
    const listener = { owner, call, gone: false };
    const list = this.eventObj.get(type);
    // Extends the list in place. A dispatch that is under way works on a copy, so the new listener
    // is first called by the next one.
    if (list) list.push(listener);
    else this.eventObj.set(type, [listener]);
  }

  /** Removes an owner's listeners of an event, or all of them if no owner is given. */
  removeEvent(type: string, owner?: object): void {
    const list = this.eventObj.get(type);
    if (!list) return;
    if (!owner) {
      // The records are deliberately not marked as gone here: a running dispatch skips marked
      // ones, and it has to go on to the rest of its copy.
      this.eventObj.delete(type);
      return;
    }
    // A new list with the same records in the same order; the old one is not changed.
    const kept = list.filter((listener) => listener.owner !== owner);
    // Reaches a dispatch that is under way. If A, B and C listen and A removes B's owner, B is
    // skipped and C is still called.
    for (const listener of list) if (listener.owner === owner) listener.gone = true;
    if (kept.length === 0) this.eventObj.delete(type);
    else this.eventObj.set(type, kept);
  }

  /** Removes all listeners of an owner. */
  removeOwner(owner: object): void {
    // Works on a copy of the entries, because `removeEvent` deletes and replaces entries of the
    // map during the loop.
    for (const [type, list] of [...this.eventObj]) {
      // Events to which the owner does not listen keep their lists as they are.
      if (list.some((listener) => listener.owner === owner)) this.removeEvent(type, owner);
    }
  }

  /**
   * Calls the listeners that exist at the start, except those removed by owner meanwhile. If a listener removes the
   * whole list, the others are still called; the guide relies on that.
   */
  dispatchEvent<Name extends string>(type: Name, ...[data]: Sent<Name>): void {
    const list = this.eventObj.get(type);
    if (!list) return;
    // Without the copy, a listener added during the loop would be called in the same dispatch, and
    // one that adds another on every call would keep the loop going forever.
    for (const listener of [...list]) {
      // Tested right before each call, as any earlier listener may have removed this one.
      if (listener.gone) continue;
      // Without data the listener is called with no argument, so null arrives as undefined and a
      // default parameter takes effect. Values such as 0, false and an empty string are passed on.
      if (data === undefined || data === null) listener.call.call(listener.owner);
      else listener.call.call(listener.owner, data);
    }
  }

  /**
   * True while at least one listener is registered, since `removeEvent` drops an entry together
   * with its last listener.
   */
  hasEvent(type: string): boolean {
    return this.eventObj.has(type);
  }

  /** For tests that check for leaks. */
  get count(): number {
    // Counts registrations, not events or owners: two listeners of one event and one of another
    // give 3, and a listener added twice counts twice.
    let count = 0;
    for (const list of this.eventObj.values()) count += list.length;
    return count;
  }
}

/** Shorthand for `EventManager.ins.dispatchEvent`. */
export const fire = <Name extends string>(type: Name, ...data: Sent<Name>): void =>
  EventManager.ins.dispatchEvent(type, ...data);
