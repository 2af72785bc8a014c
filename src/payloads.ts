import type { BloodUpdate } from './battle/playback/BossBattleData';
import type { BattleReportVo } from './battle/report/BattleReportVo';
import type { ClansDonateLogInfo, ClansInfo, ResClansChangeJob, ResClansEnterInfo, ResClansList } from './net';
import type { ChatInfo } from './social/chat/ChatInfo';
import type { NoticeInfo } from './social/chat/NoticeInfo';
import type { PrivateChatInfo } from './social/chat/PrivateChatInfo';
import type { EggInfoVo, FriendVo, HeroVo } from './state';

declare module './core/EventManager' {
  /** What events carry, by their names; an event that isn't listed carries nothing. */
  interface Payloads {
    /** The bottom tab to go to, by its module. */
    BOTTOM_BTN_SELECT: number;
    BOTTOM_BTN_VIEW_SHOW: boolean;
    TOP_VIEW_SHOW: boolean;
    /** The part of the dragon screen to open. */
    OPEN_HERO_AND_CHILD_VIEW: string;
    /** When the mystery merchant leaves, in server time; 0 when he is away. */
    SHOW_SHOPER: bigint;
    /** 1 for an egg that waits in the dragon house. */
    PLAYERVIAGE_HAVE_NEW: number;

    FOOD_UPDATE: 'add' | 'update' | 'remove';
    HERO_FORCE_CHANGE: readonly [heroId: bigint, before: number, now: number];

    /** The mails whose attachments were handed out. */
    MAIL_GET: readonly bigint[];
    /** Whether any mail waits to be read or claimed. */
    MAIL_NEW_STATE_UPDATE: boolean;
    FRIEND_GIFT_UPDATE: FriendVo;
    /** Whose gifts to buy. */
    FRIEND_USE_MONEY_UPDATE: FriendVo;
    CHAT_MSG_UPDATE: { type: number; chatInfo: ChatInfo };
    SYSTEM_NOTICE_UPDATE: NoticeInfo | undefined;
    PRIVATE_CHAT_UPDATE: PrivateChatInfo;

    PET_MATING_SUCCESS: EggInfoVo;
    PET_REGISTER_SUCCESS: bigint;
    PET_REGISTER_CANCEL_SUCCESS: bigint;
    PET_APPLY_MATING_SUCCESS: bigint;
    OPEN_EGG: HeroVo;

    /** 1 with the clans that can be joined, or 2 with the player's own. */
    ENTER_CLAN: readonly [1, ResClansList] | readonly [2, ResClansEnterInfo];
    SHOW_CLAN_DETAIL: ClansInfo;
    MEMBER_JOB_CHANGE: ResClansChangeJob;
    SELF_JOB_CHANGE: number;
    /** The latest first. */
    UPDATE_DONATE_LOGS: readonly ClansDonateLogInfo[];
    SHOW_BUILD_EXPLAIN: readonly [title: string, text: string];

    /** A played fight has ended. */
    CHALLENGE_BOSS: true;
    /** `false` hides the screen from which a fight was started; without a value it shows again. */
    BATTLE_VISIBLE_VIEW: boolean | undefined;
    REPORT_DATA_UPDATE: BattleReportVo;
    PVE_BOSS_BLOOD_VISIBLE: boolean;
    PVE_BOSS_BLOOD_UPDATE: BloodUpdate;
    PVE_BOSS_BLOOD_ATK_UPDATE: { atkId: string };
  }
}
