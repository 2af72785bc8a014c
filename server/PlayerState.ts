import type { EggInfo, EquipInfo, MailBean, PetGridInfo, PetInfo, PropInfo } from '../src/net/messages.ts';

type Count = Record<string, number>;

/** Properties that the offspring inherits for certain. They are paid for in advance. */
export interface Locks {
  /** The parent whose skills are inherited; 0 for none. */
  skillPetId: bigint;
  /** Types of the attributes whose grade cannot decrease. */
  attributes: number[];
  paid: number;
}

/** A dragon registered on the breeding market. The end of the registration is stored in the dragon. */
export interface Registration extends Locks {
  petId: bigint;
  /** Whether the first applicant is accepted automatically. */
  isAutoMating: boolean;
}

/** A dragon's application to a registered dragon. */
export interface Application extends Locks {
  petId: bigint;
  toPetId: bigint;
}

/** A dragon in the training ground. It stays there until the player ends the training. */
export interface Training {
  petId: bigint;
  /** Row id in `dragon_training.xml`. */
  kind: number;
  /** Start of the training in milliseconds. */
  since: number;
}

interface Talents {
  /** The current row id of each learned talent. */
  learned: number[];
  spent: number;
  /** Active talents for fights, by `TalentSet`; 0 for an empty slot. */
  sets: Record<string, number[]>;
}

export enum ClanJob {
  MEMBER = 1,
  ELDER = 2,
  VICE_LEADER = 3,
  LEADER = 4,
}

/** A simulated fight that the client has not finished showing. */
export interface DecidedFight<About = any> {
  /** A `BattleType`. */
  type: number;
  /** Whether this player has won. They may be the challenger or the challenged player. */
  isWin: boolean;
  /** Data for the module's `fightEndings`. */
  about: About;
}

/** The complete state of a player, saved as JSON. New modules store their data in a `section`. */
export interface PlayerState {
  id: bigint;
  /** The account id; 0 for residents. */
  userId: bigint;
  serverId: number;
  name: string;
  gender: number;
  createTime: number;
  /** Time of the last logout in seconds; 0 while online. */
  leftAt: number;
  /** Values by `RoleAttributeType`. Attributes never set are missing. */
  attributes: Count;
  /** Counter for the ids of the player's items, dragons and other objects. */
  lastId: number;

  pets: PetInfo[];
  /** Unlocked cells only. */
  lineup: PetGridInfo[];
  props: PropInfo[];
  equips: EquipInfo[];
  eggs: EggInfo[];
  /** The dragon in each egg, by egg id. */
  unborn: Record<string, PetInfo>;
  /** The altar strengthens all dragons. */
  altarLevel: number;
  /** By slot number. */
  training: Record<string, Training>;
  talents: Talents;
  registrations: Registration[];
  applications: Application[];

  mails: MailBean[];
  friends: { id: bigint; near: number }[];
  applicants: bigint[];
  blocked: bigint[];

  /** Membership of the clan in the attribute `CLAN_ID`. */
  membership: { job: ClanJob; gx: number } | undefined;
  /** In seconds; 0 if the player has never left a clan. */
  leftClanAt: number;

  /** Time until which the idle fight has been paid, in milliseconds. */
  idlePaid: number;
  /** Fights that the client has not finished showing, in the order sent. */
  fights: DecidedFight[];

  /** Total number of times each `Goal` was reached. */
  goals: Count;
  growthQuest: number;
  today: Today;
  /** Claimed rewards by kind: power rewards, VIP levels, gift codes and activity tiers. */
  claimed: Record<string, (number | string)[]>;
  online: { sid: number; left: number; since: number };
  isRejectPk: number;
  spentGems: number;
  /** Payments: number by price, and the days on which they were made. */
  paid: { times: Count; days: number[] };
  /** Purchases in the limited shop during its current period. */
  offers: { period: number; bought: Count };
  loginDays: number;
  signed: { month: number; days: number; lastDay: number };
  sections: Record<string, object>;
}

/** State that is reset every day. */
export interface Today {
  /** Days since 1970 in the server's time zone. */
  day: number;
  goals: Count;
  quests: number[];
  chests: number[];
  activity: number;
  /** Gifts by gift id, for each player who received some. */
  gifts: Record<string, Count>;
  sections: Record<string, object>;
}
