import type { EggInfo, EquipInfo, MailBean, PetGridInfo, PetInfo, PropInfo } from '../src/net/messages.ts';

type Count = Record<string, number>;

/** What a dragon keeps for its offspring, paid when it was asked for. */
export interface Locks {
  /** The parent whose skills the child gets, 0 for none. */
  skillPetId: bigint;
  /** Attribute codes that cannot fall. */
  attributes: number[];
  paid: number;
}

/** A dragon that waits for a partner on the market; the dragon itself knows until when. */
export interface Registration extends Locks {
  petId: bigint;
  /** Whoever applies first is taken. */
  isAutoMating: boolean;
}

/** A dragon that asks for one on the market. */
export interface Application extends Locks {
  petId: bigint;
  toPlayerId: bigint;
  toPetId: bigint;
}

/** A dragon at the training ground; it stays there until it is fetched. */
export interface Training {
  petId: bigint;
  /** A row of `dragon_training.xml`. */
  kind: number;
  /** In milliseconds. */
  since: number;
}

export interface Talents {
  /** The row that each learned talent has reached. */
  learned: number[];
  spent: number;
  /** What the player uses in fights, by `TalentSet`; 0 for a free place. */
  sets: Record<string, number[]>;
}

export enum ClanJob {
  MEMBER = 1,
  ELDER = 2,
  VICE_LEADER = 3,
  LEADER = 4,
}

/** A fight that the server has decided. */
export interface DecidedFight<About = any> {
  /** The log's. */
  id: bigint;
  /** A `BattleType`. */
  type: number;
  /** Whether this player has won, who may be the one who was challenged. */
  isWin: boolean;
  /** What its module wants to know again when it is over. */
  about: About;
}

/** All that the server knows of a player. It is saved as it stands; new modules keep their part in a `section`. */
export interface PlayerState {
  id: bigint;
  /** The account's id; 0 for those who only live here. */
  userId: bigint;
  serverId: number;
  name: string;
  gender: number;
  createTime: number;
  /** When the player left, in seconds; 0 while online. */
  leftAt: number;
  /** By `RoleAttributeType`; what was never set is missing. */
  attributes: Count;
  /** Counts up for the ids of all that the player gets. */
  lastId: number;

  pets: PetInfo[];
  /** The open cells only. */
  lineup: PetGridInfo[];
  props: PropInfo[];
  equips: EquipInfo[];
  eggs: EggInfo[];
  /** What will hatch from an egg, by the egg's id. */
  unborn: Record<string, PetInfo>;
  /** Strengthens all dragons. */
  altarLevel: number;
  /** By the place's number. */
  training: Record<string, Training>;
  talents: Talents;
  registrations: Registration[];
  applications: Application[];

  mails: MailBean[];
  friends: { id: bigint; near: number; gifts: Count }[];
  applicants: bigint[];
  blocked: bigint[];

  /** In the clan that the attribute `CLAN_ID` names. */
  membership: { job: ClanJob; gx: number } | undefined;
  /** In seconds; 0 for those who never left one. */
  leftClanAt: number;

  /** Until when the idle fight is paid, in milliseconds. */
  idlePaid: number;
  /** What the client has still to show, in the order in which it was sent. */
  fights: DecidedFight[];

  /** How often each kind of goal was met, in all. */
  goals: Count;
  growthQuest: number;
  today: Today;
  /** Power rewards, VIP levels, gift codes and the tiers of activities that were claimed. */
  claimed: Record<string, (number | string)[]>;
  online: { sid: number; left: number; since: number };
  isRejectPk: number;
  spentGems: number;
  /** Money recharged: how often at each price, and on which days. */
  paid: { times: Count; days: number[] };
  /** Purchases in the limited shop since its goods changed last. */
  offers: { period: number; bought: Count };
  loginDays: number;
  signed: { month: number; days: number; lastDay: number };
  sections: Record<string, object>;
}

/** What starts anew each day. */
export interface Today {
  /** Days since 1970, by the server's own calendar. */
  day: number;
  goals: Count;
  quests: number[];
  chests: number[];
  activity: number;
  /** Gifts to friends by kind. */
  gifts: Count;
  sections: Record<string, object>;
}
