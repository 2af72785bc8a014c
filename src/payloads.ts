import type { BloodUpdate } from './battle/playback/BossBattleData';
import type { BattleReportVo } from './battle/report/BattleReportVo';
import type { ClansDonateLogInfo, ClansInfo, ResClansChangeJob, ResClansEnterInfo, ResClansList } from './net';
import type { ChatInfo } from './social/chat/ChatInfo';
import type { NoticeInfo } from './social/chat/NoticeInfo';
import type { PrivateChatInfo } from './social/chat/PrivateChatInfo';
import type { AttAllInfo, EggInfoVo, FriendVo, HeroVo } from './state';

declare module './core/EventManager' {
  /** Payload types of events by name. Events that are not listed have none. */
  interface Payloads {
    /** Module id of the bottom tab to select. */
    BOTTOM_BTN_SELECT: number;
    BOTTOM_BTN_VIEW_SHOW: boolean;
    TOP_VIEW_SHOW: boolean;
    /** Name of the part of the dragon screen to open. */
    OPEN_HERO_AND_CHILD_VIEW: string;
    /** Why the gate has refused the login. */
    LOGIN_REFUSED: string;
    /** Server time at which the mystery merchant leaves; 0 if he is away. */
    SHOW_SHOPER: bigint;
    /** 1 if an egg is waiting in the dragon house. */
    PLAYERVIAGE_HAVE_NEW: number;

    FOOD_UPDATE: 'add' | 'update' | 'remove';
    HERO_FORCE_CHANGE: readonly [heroId: bigint, before: number, now: number];
    /** With the dragon's attributes before the change. */
    PET_EQUIP_CHANGE: readonly [heroId: bigint, before: AttAllInfo];

    /** Ids of the mails whose attachments were received. */
    MAIL_GET: readonly bigint[];
    /** Whether any mail is unread or has unclaimed attachments. */
    MAIL_NEW_STATE_UPDATE: boolean;
    FRIEND_GIFT_UPDATE: FriendVo;
    CHAT_MSG_UPDATE: { type: number; chatInfo: ChatInfo };
    SYSTEM_NOTICE_UPDATE: NoticeInfo;
    PRIVATE_CHAT_UPDATE: PrivateChatInfo;

    PET_MATING_SUCCESS: EggInfoVo;
    PET_REGISTER_SUCCESS: bigint;
    PET_REGISTER_CANCEL_SUCCESS: bigint;
    PET_APPLY_MATING_SUCCESS: bigint;
    OPEN_EGG: HeroVo;

    /** 1 with the list of clans, or 2 with the player's own clan. */
    ENTER_CLAN: readonly [1, ResClansList] | readonly [2, ResClansEnterInfo];
    SHOW_CLAN_DETAIL: ClansInfo;
    MEMBER_JOB_CHANGE: ResClansChangeJob;
    SELF_JOB_CHANGE: number;
    /** Newest first. */
    UPDATE_DONATE_LOGS: readonly ClansDonateLogInfo[];
    SHOW_BUILD_EXPLAIN: readonly [title: string, text: string];

    /** Sent when a fight's playback has ended. */
    CHALLENGE_BOSS: true;
    /** `false` hides the screen that started a fight. Without a value, it is shown again. */
    BATTLE_VISIBLE_VIEW: boolean | undefined;
    REPORT_DATA_UPDATE: BattleReportVo;
    PVE_BOSS_BLOOD_VISIBLE: boolean;
    PVE_BOSS_BLOOD_UPDATE: BloodUpdate;
    PVE_BOSS_BLOOD_ATK_UPDATE: { atkId: string };
  }
}
