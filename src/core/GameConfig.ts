/** Build settings and a few global values that change at run time. */
export class GameConfig {
  static readonly VERSION: string = '1.0.3';
  static SWITCH_ZIPUPDATE = false;
  static readonly STAGE_WIDTH = 750;
  static readonly STAGE_HEIGHT = 1334;
  /** Client type in billing records. 1: build with channel login, 2: iOS store build. */
  static readonly CLIENT_ID = 1;
  static DEBUG_VIEW_SWITCH = false;
  /** The chat message that toggles the debug view. If it is empty, there is none. */
  static DEBUG_LINE = '';
  /** Offline test mode of the login and enter-game screens. */
  static SINGLE_GAME = false;
  static isConsoleLog = false;

  /** Start of the grid, scene height and lineup cell size of each kind of fight. Set at start-up. */
  static BATTLE_INIT_Y = 0;
  static BATTLE_SCENE_HEIGHT = 500;
  static LINEUP_GRID_WIDTH = 240;
  static LINEUP_GRID_HEIGHT = 100;
  static BOSS_BATTLE_INIT_Y = 0;
  static BOSS_BATTLE_SCENE_HEIGHT = 500;
  static BOSS_LINEUP_GRID_WIDTH = 240;
  static BOSS_LINEUP_GRID_HEIGHT = 100;
  static PVP_BATTLE_INIT_Y = 0;
  static PVP_BATTLE_SCENE_HEIGHT = 500;
  static PVP_LINEUP_GRID_WIDTH = 240;
  static PVP_LINEUP_GRID_HEIGHT = 100;
  static GIANTBEAST_BATTLE_INIT_Y = 0;
  static GIANTBEAST_BATTLE_SCENE_HEIGHT = 500;
  static GIANTBEAST_LINEUP_GRID_WIDTH = 240;
  static GIANTBEAST_LINEUP_GRID_HEIGHT = 100;
  static PVE_AGAINST_BATTLE_INIT_Y = 0;
  static PVE_AGAINST_BATTLE_SCENE_HEIGHT = 500;
  static PVE_AGAINST_LINEUP_GRID_WIDTH = 240;
  static PVE_AGAINST_LINEUP_GRID_HEIGHT = 100;

  /** Distance between a fight scene and the scene map, in pixels. */
  static readonly BATTLE_SCENE_OFFSET_Y = 40;
  static readonly BATTLE_LOOP_HERO_SUM = 3;
  static readonly BATTLE_BOSS_HERO_SUM = 6;
  /** The idle fight spawns enemies after this number of one-second ticks. */
  static readonly BATTLE_INTERVAL_TIME = 5;
  /** Duration of an attack move in log playback, in seconds at normal speed. */
  static readonly BATTLE_ATT_TIME = 0.3;
  static BATTLE_ADDSPEED_TIMES = 1.5;
  static readonly BATTLE_LOOP_ADDSPEED_TIMES = 1;
  /** Ticks of the visible idle fight until it rains. Rain lasts half as many seconds. */
  static readonly RAIN_SHOW_LIMIT_TIME = 40;

  static readonly QUALITY_COUNT = 7;
  static readonly QUALITY_NAME: readonly string[] = ['一般', '稀有', '精良', '罕见', '传说', '不朽'];
  static readonly QUALITY_COLORS: readonly string[] = [
    '#C3BFBD',
    '#6DBE26',
    '#2E9EF0',
    '#CD1DFF',
    '#F6AA26',
    '#FF661F',
    '#F6100A',
  ];
  static readonly DISABLE_COLOR = '#ff0000';
  /** The server sends percentage attributes in ten-thousandths. */
  static readonly ATTRIBUTE_BFB_TIMES = 10000;

  static readonly ICON_EXP_URL = 'res/outside/icons/props/I_exp.png';
  static readonly ICON_SHELL_URL = 'comp/icon_dabeike.png';
  static readonly ICON_PEARL_URL = 'comp/icon_dazhenzhu.png';
  static readonly ICON_ARENA_COIN_URL = 'arena/img_jjb.png';
  static readonly ICON_CLAN_COIN_URL = 'clan/img_dablb.png';
  static readonly SMALL_ICON_CLAN_COIN_URL = 'clan/img_ghb.png';
  static readonly ICON_EQUIP_SMELT_COIN_URL = 'equip/papers/img_dajlz.png';
  static readonly ICON_PET_SKILL_EXP_URL = 'clan/img_ghb.png';
  static readonly ICON_EXPEDITION_COIN_URL = 'expedition/img_yzb.png';
  static readonly ICON_DRAGON_FRIENDSHIP_COIN_URL = 'free/img_klfs_yqd.png';

  /** Used if a figure's own model fails to load. */
  static readonly HERO_DEFAULT_ANI_MODELID = 'xunmenglong011';
  /** The player's model by gender. 0: female, 1: male. */
  static readonly DEFAULT_PLAYER_MODEL = ['nvzhujue', 'nanzhujue'] as const;
  static readonly DEFAULT_PLAYER_STAND_MODEL = ['nvzhujue_idle', 'nanzhujue_idle'] as const;
  static readonly TTF_HANZHEN = 'hanzhen';
  /** The free gift for friends. */
  static readonly FREE_GIFT_ID = 1;

  static SYS_PLATFORM_TYPE = 0;
  static MUSIC_NAME_TYPE = '.mp3';
  static SOUND_NAME_TYPE = '.ogg';
  /** The account has no role yet, or hasn't had its first fight. */
  static isNewPlayer = false;
  static isResLoaded = false;
  static GATE_MAP_KEYS: number[] = [];
  /** Whether there are new items, by `BagItemType`. */
  static ISNEW_GOODS_ARRAY: boolean[] = [false, false, false, false, false];
  static SYSTEM_NOTICE_LOOPBATTLE_Y = 0;
  static SYSTEM_NOTICE_UI_Y = 0;
}
