/** Message ids: module × 1000 + 101 to 199 for requests, + 201 to 299 for answers and pushes. */
export class Protocol {
  // Login and heart-beat
  static readonly REQ_SERV_LOGIN = 101101;
  /**
   * `PackageOut.pack` writes the id as the third 32-bit integer of the frame, after the total
   * length and the checksum. Without a body the total length is 12.
   */
  static readonly REQ_SERV_HERT = 101102;
  /**
   * The constants have no type annotation, so each keeps its literal type, such as 101103.
   * `handlerOf` infers the message type from that literal; a constant widened to `number` would no
   * longer be accepted as a `MessageId`.
   */
  static readonly REQ_CREATE_PLAYER = 101103;
  /**
   * `PackageIn.read` takes the id of an incoming frame from offset 4, directly after the length.
   * Its number does not follow from the request: REQ_SERV_HERT ends in 102, this one in 201.
   */
  static readonly RESP_SERV_HERT = 101201;
  static readonly RESP_SERV_ERROR = 101202;
  static readonly RESP_SUBSTITUTE = 101203;

  // Player
  static readonly REQ_GACHA = 102101;
  /**
   * No answer constant shares this suffix. The general results RESP_OPREATE_SUCCESS and
   * RESP_OPREATE_FAIL belong to the same module, 102.
   */
  static readonly REQ_GUIDE_UPDATE = 102102;
  /**
   * From here to REQ_FORCE_RANK, the answer with the matching name is 104 higher: 102103 + 104 =
   * 102207, and 102109 + 104 = 102213. REQ_GACHA differs, with 102101 and 102206.
   */
  static readonly REQ_SET_GAME_SETTING = 102103;
  static readonly REQ_VIP_AWARD = 102104;
  static readonly REQ_ONLINE_REWARD = 102105;
  static readonly REQ_FORCE_REWARD = 102106;
  static readonly REQ_CDK_REWARD = 102107;
  static readonly REQ_GEM_TO_GOLD = 102108;
  static readonly REQ_FORCE_RANK = 102109;
  static readonly RESP_PLAYER_INFO = 102201;
  static readonly RESP_OPREATE_SUCCESS = 102202;
  static readonly RESP_OPREATE_FAIL = 102203;
  static readonly RESP_PLAYER_ATTRIBUTE_EQUAL = 102204;
  static readonly RESP_PLAYER_ATTRIBUTE_UPDATE = 102205;
  static readonly RESP_GACHA = 102206;
  /**
   * The prefix changes from RESP_ to RES_ within this module. Both mark ids from 201 upward, so a
   * search for incoming messages has to cover both spellings.
   */
  static readonly RES_SET_GAME_SETTING = 102207;
  static readonly RES_VIP_AWARD = 102208;
  static readonly RES_ONLINE_REWARD_INFO = 102209;
  static readonly RES_FORCE_REWARD_INFO = 102210;
  static readonly RES_CDK_REWARD = 102211;
  static readonly RES_GEM_TO_GOLD = 102212;
  static readonly RES_FORCE_RANK = 102213;

  // Payment
  static readonly REQ_PAY = 103101;
  /**
   * Adding 100 gives 103202, which is RES_PAY_SUCCESS and not a constant with this suffix. Look
   * answers up by name instead of computing them.
   */
  static readonly REQ_PAY_IOS = 103102;
  static readonly RES_PAY = 103201;
  static readonly RES_PAY_SUCCESS = 103202;

  // Bag
  static readonly REQ_USE = 104101;
  static readonly RES_PACK_ALL_INFO = 104201;
  static readonly RES_PROP_INFO = 104202;
  static readonly RES_EQUIP_INFO = 104203;
  /**
   * The number 104204 is skipped, so this id is two above RES_EQUIP_INFO. Keep the gap, because
   * the numbers are part of the protocol and closing it would change the ids on the wire.
   */
  static readonly RES_EGG_INFO = 104205;
  static readonly RES_OPEN_BOX = 104206;

  // Dragons and breeding
  static readonly REQ_PET_RANDOM_CREATE = 105101;
  static readonly REQ_PET_ALTER_GRID = 105102;
  static readonly REQ_PET_FEED = 105103;
  static readonly REQ_PET_COMPOUND = 105104;
  /**
   * 105105 is skipped before this id. From here to REQ_PET_MATING the answers with the same suffix
   * are exactly 100 higher, for example 105106 and 105206.
   */
  static readonly REQ_PET_STUDY_SKILL = 105106;
  static readonly REQ_PET_RESET_SKILL = 105107;
  static readonly REQ_PET_SKILL_UP = 105108;
  static readonly REQ_PET_MATING = 105109;
  /**
   * The offset to the matching answer is 101 here, because RES_PET_ADD_MATING_COUNT takes 105210
   * and moves RES_PET_EVOLVE to 105211.
   */
  static readonly REQ_PET_EVOLVE = 105110;
  /**
   * The matching answer is far away, at the end of the module's list: 105111 against 105233.
   */
  static readonly REQ_PET_HATCH = 105111;
  /**
   * The second REQ is part of the suffix, which returns in RES_PET_REQ_MATING. The direction of a
   * message shows in its number and its first prefix, not in a REQ further inside the name.
   */
  static readonly REQ_PET_REQ_MATING = 105113;
  static readonly REQ_PET_MATING_ALLINFO = 105114;
  static readonly REQ_PET_SELECT_REQ_LIST = 105115;
  static readonly REQ_PET_MATING_CHOOSE = 105116;
  static readonly REQ_PET_MATING_TARGET_REFRESH = 105117;
  /**
   * No answer constant has this suffix. The next request, REQ_PET_FREE, therefore pairs with
   * 105218, only 99 higher, and REQ_PET_LOCK is back at 100 with 105220.
   */
  static readonly REQ_PET_MATING_TARGET_LOOK = 105118;
  static readonly REQ_PET_FREE = 105119;
  static readonly REQ_PET_LOCK = 105120;
  static readonly REQ_PET_SPEEDMATING = 105121;
  static readonly REQ_PET_REGISTER_CANCEL = 105122;
  static readonly REQ_PET_MATING_SEARCH = 105123;
  static readonly REQ_PET_APPLY_MATING = 105124;
  /**
   * Adding 100 gives 105225, the answer named after REQ_PET_APPLY_MATING, so the sum points to the
   * wrong message here.
   */
  static readonly REQ_PET_APPLY_MATING_CANCEL = 105125;
  static readonly REQ_PET_REGISTER = 105126;
  static readonly REQ_PET_MATING_BAZAAR = 105127;
  static readonly REQ_PET_MATING_STATE_NUM = 105128;
  static readonly REQ_PET_MATING_APPLY_TARGET = 105129;
  static readonly REQ_PET_MATING_APPLY_LIST = 105130;
  static readonly REQ_PET_MATING_CONSENT = 105131;
  static readonly RESP_PET_ALL_INFO = 105201;
  static readonly RESP_PET_GRID_INFO = 105202;
  static readonly RESP_PET_RANDOM_CREATE = 105203;
  /**
   * Up to RESP_PET_RANDOM_CREATE the answers of this module start with RESP_, from here on with
   * RES_.
   */
  static readonly RES_PET_LV_EXP_INFO = 105204;
  static readonly RES_PET_SKILL_LV_EXP_INFO = 105205;
  static readonly RES_PET_STUDY_SKILL = 105206;
  static readonly RES_PET_RESET_SKILL = 105207;
  static readonly RES_PET_SKILL_UP = 105208;
  static readonly RES_PET_MATING = 105209;
  static readonly RES_PET_ADD_MATING_COUNT = 105210;
  static readonly RES_PET_EVOLVE = 105211;
  /**
   * 105212 is skipped, which brings the numbering back to an offset of 100 from
   * REQ_PET_REQ_MATING, 105113.
   */
  static readonly RES_PET_REQ_MATING = 105213;
  static readonly RES_PET_MATING_ALLINFO = 105214;
  static readonly RES_PET_SELECT_REQ_LIST = 105215;
  static readonly RES_PET_MATING_CHOOSE = 105216;
  static readonly RES_PET_MATING_TARGET_REFRESH = 105217;
  static readonly RES_PET_FREE = 105218;
  static readonly RES_PET_UPDATE_ATT = 105219;
  static readonly RES_PET_LOCK = 105220;
  static readonly RES_PET_SPEEDMATING = 105221;
  static readonly RES_PET_REGISTER_CANCEL = 105222;
  static readonly RES_PET_MATING_APPLY_BEREJECT = 105223;
  static readonly RES_PET_MATING_SEARCH = 105224;
  static readonly RES_PET_APPLY_MATING = 105225;
  static readonly RES_PET_REGISTER = 105226;
  static readonly RES_PET_MATING_BAZAAR = 105227;
  static readonly RES_PET_MATING_STATE_NUM = 105228;
  static readonly RES_PET_MATING_APPLY_TARGET = 105229;
  static readonly RES_PET_MATING_APPLY_LIST = 105230;
  static readonly RES_PET_MATING_CONSENT = 105231;
  /**
   * No request has this suffix, so an owner needs a handler for this id itself and cannot find it
   * by way of a request.
   */
  static readonly RES_PET_MATING_TIMEOUT = 105232;
  static readonly RES_PET_HATCH = 105233;

  // Map and stage fights
  static readonly REQ_MAP_NORMAL_FIGHT = 106101;
  static readonly REQ_TRUE_FIGHT_END = 106102;
  static readonly REQ_MAP_SCENE_FIGHT = 106103;
  static readonly REQ_MAP_SPEED_FIGHT = 106104;
  static readonly REQ_MAP_SWEEP_FIGHT = 106105;
  static readonly REQ_MAP_BUY_SWEEP = 106106;
  /**
   * 106107 is skipped before this id.
   */
  static readonly REQ_MAP_CHANGE_SCENE = 106108;
  static readonly REQ_MAP_NORMAL_FIGHT_END = 106109;
  static readonly REQ_MAP_SCENE_RANK = 106110;
  /**
   * The answers of this module start at 106202 and skip 106204 and 106205. Of its nine requests
   * only REQ_MAP_SCENE_RANK has an answer with the same suffix.
   */
  static readonly RES_OFF_LINE_AWARD_INFO = 106202;
  static readonly RES_FIGHT_END = 106203;
  static readonly RES_MAP_SCENE_RANK = 106206;

  // Role skills
  static readonly REQ_ALL_SKILL_INFO = 107101;
  static readonly REQ_FIGHT_SKILL_LIST = 107102;
  static readonly REQ_UP_SKILL = 107103;
  static readonly REQ_RESET_SKILL = 107104;
  static readonly REQ_ALTER_GRID_SKILL = 107105;
  /**
   * This module is regular: each answer has the suffix of its request and a number 100 higher,
   * from 107101 and 107201 to 107105 and 107205.
   */
  static readonly RESP_ALL_SKILL_INFO = 107201;
  static readonly RESP_FIGHT_SKILL_LIST = 107202;
  static readonly RESP_UP_SKILL = 107203;
  static readonly RESP_RESET_SKILL = 107204;
  static readonly RESP_ALTER_GRID_SKILL = 107205;

  // Fight logs
  static readonly REQ_FIGHT_LOG_INFO = 108101;
  /**
   * The name has an extra TRUE compared with REQ_FIGHT_LOG_INFO. `PackageIn.read` accepts a frame
   * only if its length field is at most 4 × 1024 × 1024 = 4194304, not counting the four bytes of
   * the field itself; above that it throws a RangeError before removing the frame.
   */
  static readonly RES_TRUE_FIGHT_LOG_INFO = 108201;

  // Equipment
  static readonly REQ_EQUIP_MAKE = 109101;
  static readonly REQ_EQUIP_LOADING = 109102;
  static readonly REQ_EQUIP_UNLOADING = 109103;
  static readonly REQ_EQUIP_LOCK = 109104;
  static readonly REQ_EQUIP_ATT_ADD = 109105;
  static readonly REQ_EQUIP_SPLIT = 109106;
  /**
   * All six answers are 100 above the request with the same suffix. RES_EQUIP_INFO looks related
   * by name but belongs to module 104.
   */
  static readonly RES_EQUIP_MAKE = 109201;
  static readonly RES_EQUIP_LOADING = 109202;
  static readonly RES_EQUIP_UNLOADING = 109203;
  static readonly RES_EQUIP_LOCK = 109204;
  static readonly RES_EQUIP_ATT_ADD = 109205;
  static readonly RES_EQUIP_SPLIT = 109206;

  // Mail
  static readonly REQ_OPEN_MAIL = 111101;
  static readonly REQ_MAIL_AWARD = 111102;
  static readonly REQ_MAIL_DELETE = 111103;
  /**
   * The suffix differs from that of the request at the same position, REQ_OPEN_MAIL. The other two
   * pairs of the module agree in name and in their last two digits.
   */
  static readonly RES_MAIL_INFO = 111201;
  static readonly RES_MAIL_AWARD = 111202;
  static readonly RES_MAIL_DELETE = 111203;

  // Friends
  static readonly REQ_FRIEND_PUSH = 112101;
  static readonly REQ_FRIEND_SEARCH = 112102;
  static readonly REQ_FRIEND_APPLY = 112103;
  static readonly REQ_FRIEND_OPERATION = 112104;
  static readonly REQ_FRIEND_MORE_INFO = 112105;
  static readonly REQ_FRIEND_GIFT = 112106;
  /**
   * The capitals differ from those of RES_FRIEND_ALL_INFO. TypeScript names are case-sensitive, so
   * a lookup that builds one name from the other fails.
   */
  static readonly REQ_FRIEND_All_Info = 112107;
  /**
   * Adding 100 gives 112208, which is RES_FRIEND_CHAT_FAIL. No answer constant has the suffix
   * FRIEND_FIGHT.
   */
  static readonly REQ_FRIEND_FIGHT = 112108;
  static readonly REQ_FRIEND_CHAT = 112109;
  static readonly RES_FRIEND_PUSH = 112201;
  static readonly RES_FRIEND_SEARCH = 112202;
  static readonly RES_FRIEND_APPLY = 112203;
  static readonly RES_FRIEND_OPERATION = 112204;
  static readonly RES_FRIEND_MORE_INFO = 112205;
  static readonly RES_FRIEND_GIFT = 112206;
  static readonly RES_FRIEND_ALL_INFO = 112207;
  static readonly RES_FRIEND_CHAT_FAIL = 112208;
  static readonly RES_FRIEND_CHAT = 112209;

  // Chat
  static readonly REQ_CHAT_RECORD = 113101;
  static readonly REQ_CHAT = 113102;
  static readonly REQ_CHAT_LOOK_EQUIP = 113103;
  static readonly REQ_CHAT_LOOK_PET = 113104;
  static readonly RES_CHAT_RECORD = 113201;
  static readonly RES_CHAT = 113202;
  /**
   * This id has no matching request and shifts the two after it: REQ_CHAT_LOOK_EQUIP is 113103,
   * but its namesake is 113204.
   */
  static readonly RES_CHAT_NOTICE = 113203;
  static readonly RES_CHAT_LOOK_EQUIP = 113204;
  static readonly RES_CHAT_LOOK_PET = 113205;

  // Arena
  static readonly REQ_ARENA_INFO = 114101;
  static readonly REQ_ARENA_MATCH = 114102;
  static readonly REQ_ARENA_BUY_NUM = 114103;
  static readonly REQ_ARENA_FIGHT = 114104;
  static readonly REQ_ARENA_DEFLOG = 114105;
  static readonly REQ_ARENA_RANK = 114106;
  static readonly RES_ARENA_INFO = 114201;
  static readonly RES_ARENA_MATCH = 114202;
  static readonly RES_ARENA_BUY_NUM = 114203;
  /**
   * It stands 100 above REQ_ARENA_FIGHT, though the name ends in RESULT; the other five pairs of
   * the module share their suffix.
   */
  static readonly RES_ARENA_RESULT = 114204;
  static readonly RES_ARENA_DEFLOG = 114205;
  static readonly RES_ARENA_RANK = 114206;

  // Shops
  static readonly REQ_SHOP_INFO = 115101;
  /**
   * No answer has this suffix, so REQ_SHOP_BUY, 115103, pairs by name with 115202 and not with
   * 115203.
   */
  static readonly REQ_SHOP_REFRESH = 115102;
  static readonly REQ_SHOP_BUY = 115103;
  static readonly RES_SHOP_INFO = 115201;
  static readonly RES_SHOP_BUY = 115202;

  // Clans
  static readonly REQ_CLANS_CREATE = 116101;
  /**
   * REQ_CLANS_CREATE has no namesake among the answers, so the numbers are out of step from the
   * start: 116102 pairs with 116201.
   */
  static readonly REQ_CLANS_ENTER_INFO = 116102;
  static readonly REQ_CLANS_SEARCH = 116103;
  static readonly REQ_CLANS_APPLY_JOIN = 116104;
  static readonly REQ_CLANS_MEMBER_INFO = 116105;
  static readonly REQ_CLANS_MEMBER_LIST_INFO = 116106;
  static readonly REQ_CLANS_APPLY_LIST = 116107;
  static readonly REQ_CLANS_CHECK_APPLY = 116108;
  static readonly REQ_CLANS_CHECK_INFO = 116109;
  /**
   * Like REQ_CLANS_APPLY_JOIN, this request has no answer with its suffix. Each such request
   * lowers the offset: 99 for REQ_CLANS_CHECK_INFO, 98 for REQ_CLANS_CHANGE_JOB.
   */
  static readonly REQ_CLANS_CHECK_SETTING = 116110;
  static readonly REQ_CLANS_CHANGE_JOB = 116111;
  static readonly REQ_CLANS_CHANGE_MASTER = 116112;
  static readonly REQ_CLANS_QUIT = 116113;
  static readonly REQ_CLANS_DELETE = 116114;
  static readonly REQ_CLANS_RECRUIT = 116115;
  /**
   * The three requests before this one have no namesake either, which brings the offset down to
   * 95: 116116 pairs with 116211.
   */
  static readonly REQ_CLANS_NOTICE_INFO = 116116;
  static readonly REQ_CLANS_NOTICE_MORE = 116117;
  static readonly REQ_CLANS_NOTICE_CHANGE = 116118;
  static readonly REQ_CLANS_DONATE = 116119;
  static readonly REQ_CLANS_GET_DONATE_REWARD = 116120;
  static readonly REQ_CLANS_BUILD_INFO = 116121;
  static readonly REQ_CLANS_BUILD_UP = 116122;
  static readonly REQ_CLANS_QUEST_INFO = 116123;
  static readonly REQ_CLANS_QUEST_AWARD = 116124;
  static readonly REQ_CLANS_QUEST_ACTIVE_AWARD = 116125;
  static readonly REQ_CLANS_LIST_REFRESH = 116126;
  static readonly REQ_CLANS_BOSS_LISTINFO = 116127;
  static readonly REQ_CLANS_BOSS_INFO = 116128;
  static readonly REQ_CLANS_BOSS_CHALLENGE = 116129;
  static readonly REQ_CLANS_BOSS_RANK = 116130;
  static readonly REQ_CLANS_RANK = 116131;
  static readonly RES_CLANS_ENTER_INFO = 116201;
  static readonly RES_CLANS_LIST = 116202;
  static readonly RES_CLANS_SEARCH = 116203;
  static readonly RES_CLANS_MEMBER_INFO = 116204;
  static readonly RES_CLANS_MEMBER_LIST_INFO = 116205;
  static readonly RES_CLANS_APPLY_LIST = 116206;
  static readonly RES_CLANS_CHECK_APPLY = 116207;
  static readonly RES_CLANS_CHECK_INFO = 116208;
  static readonly RES_CLANS_CHANGE_JOB = 116209;
  static readonly RES_CLANS_CHANGE_MASTER = 116210;
  static readonly RES_CLANS_NOTICE_INFO = 116211;
  static readonly RES_CLANS_NOTICE_MORE = 116212;
  static readonly RES_CLANS_NOTICE_CHANGE = 116213;
  static readonly RES_CLANS_DONATE = 116214;
  static readonly RES_CLANS_GET_DONATE_REWARD = 116215;
  static readonly RES_CLANS_BUILD_INFO = 116216;
  static readonly RES_CLANS_BUILD_UP = 116217;
  static readonly RES_CLANS_QUEST_INFO = 116218;
  /**
   * No request has this suffix. It raises the offset from 95 to 96, so REQ_CLANS_QUEST_AWARD,
   * 116124, pairs with 116220.
   */
  static readonly RES_CLANS_QUEST_NEWMSG = 116219;
  static readonly RES_CLANS_QUEST_AWARD = 116220;
  static readonly RES_CLANS_QUEST_ACTIVE_AWARD = 116221;
  static readonly RES_CLANS_LIST_REFRESH = 116222;
  static readonly RES_CLANS_BOSS_LISTINFO = 116223;
  static readonly RES_CLANS_BOSS_INFO = 116224;
  /**
   * The offset is 95 again, from 116130, because REQ_CLANS_BOSS_CHALLENGE has no answer with its
   * suffix.
   */
  static readonly RES_CLANS_BOSS_RANK = 116225;
  static readonly RES_CLANS_RANK = 116226;

  // Quests
  static readonly REQ_QUEST_MAIN_AWARD = 117101;
  static readonly REQ_QUEST_EVERYDAY_AWARD = 117102;
  static readonly REQ_QUEST_EVERYDAY_ACTIVE_AWARD = 117103;
  static readonly REQ_QUEST_EVERYDAY_INFO = 117104;
  static readonly RES_QUEST_MAIN_INFO = 117201;
  static readonly RES_QUEST_MAIN_AWARD = 117202;
  /**
   * Requests and answers are ordered differently here. The request with this suffix comes last, at
   * 117104, while both EVERYDAY award answers come later, at 117205 and 117206.
   */
  static readonly RES_QUEST_EVERYDAY_INFO = 117203;
  static readonly RES_QUEST_EVERYDAY_NEW_MSG = 117204;
  static readonly RES_QUEST_EVERYDAY_AWARD = 117205;
  static readonly RES_QUEST_EVERYDAY_ACTIVE_AWARD = 117206;

  // Training ground
  static readonly REQ_DRILL_NEW_MSG = 118101;
  static readonly REQ_DRILL_GRID_INFO = 118102;
  static readonly REQ_DRILL_PET = 118103;
  static readonly REQ_DRILL_PET_END = 118104;
  /**
   * Unlike the NEW_MSG ids of modules 117 and 125, this one has a request with the same suffix. If
   * a handler from `handlerOf` gets a frame without a body, it still passes on a message object
   * with defaults, so the callback receives an argument.
   */
  static readonly RES_DRILL_NEW_MSG = 118201;
  static readonly RES_DRILL_GRID_INFO = 118202;
  static readonly RES_DRILL_PET_END = 118203;

  // World boss
  static readonly REQ_BOSS_LISTINFO = 119101;
  static readonly REQ_BOSS_INFO = 119102;
  /**
   * No answer has this suffix, so REQ_BOSS_RANK, 119104, pairs with 119203. The clan ids with BOSS
   * in their names belong to module 116 and are separate messages.
   */
  static readonly REQ_BOSS_CHALLENGE = 119103;
  static readonly REQ_BOSS_RANK = 119104;
  static readonly RES_BOSS_LISTINFO = 119201;
  static readonly RES_BOSS_INFO = 119202;
  static readonly RES_BOSS_RANK = 119203;

  // Crusade
  static readonly REQ_TF_INFO = 120101;
  static readonly REQ_TF_FIGHT = 120102;
  static readonly REQ_TF_REFRESH = 120103;
  static readonly RES_TF_INFO = 120201;
  static readonly RES_TF_FIGHT = 120202;
  static readonly RES_TF_REFRESH = 120203;

  // Duels
  static readonly REQ_PK_APPLY = 121101;
  static readonly REQ_PK_CANCEL = 121102;
  static readonly REQ_PK_FIGHT = 121103;
  static readonly RES_PK_APPLY = 121201;
  /**
   * Only this answer carries TARGET, and it pushes RES_PK_CANCEL to 121203, while its request is
   * 121102.
   */
  static readonly RES_PK_TARGET_APPLY = 121202;
  static readonly RES_PK_CANCEL = 121203;
  static readonly RES_PK_FIGHT_RESULT = 121204;

  // Expedition
  static readonly REQ_EXPEDITION_INFO = 122101;
  static readonly REQ_EXPEDITION_CHANGE = 122102;
  static readonly REQ_EXPEDITION_ATK_INFO = 122103;
  /**
   * Adding 100 gives 122204, which is RES_EXPEDITION_AWARD, the namesake of the next request.
   */
  static readonly REQ_EXPEDITION_FIGHT = 122104;
  static readonly REQ_EXPEDITION_AWARD = 122105;
  static readonly RES_EXPEDITION_INFO = 122201;
  static readonly RES_EXPEDITION_CHANGE = 122202;
  static readonly RES_EXPEDITION_ATK_INFO = 122203;
  static readonly RES_EXPEDITION_AWARD = 122204;

  // Altar
  static readonly REQ_ALTAR_INFO = 123101;
  static readonly REQ_ALTAR_UP = 123102;
  static readonly RES_ALTAR_INFO = 123201;
  static readonly RES_ALTAR_UP = 123202;

  // Activities
  static readonly REQ_ACTIVITY_LIST = 124101;
  /**
   * This is the only request of the module ending in INFO, while several answers do, such as
   * RES_ACTIVITY_SIGN_UP_INFO. Those INFO answers take numbers of their own and widen the offsets:
   * REQ_ACTIVITY_SIGN_UP is 124106 and its namesake 124210.
   */
  static readonly REQ_SINGLE_ACTIVITY_INFO = 124102;
  static readonly REQ_ACTIVITY_LIMIT_SHOP_BUY = 124103;
  static readonly REQ_ACTIVITY_CONSUME_AWARD = 124104;
  static readonly REQ_ACTIVITY_CONSUME_SERVER_AWARD = 124105;
  static readonly REQ_ACTIVITY_SIGN_UP = 124106;
  static readonly REQ_ACTIVITY_SIGN_UP_ADD_UP = 124107;
  static readonly REQ_ACTIVITY_EVERY_DAY_PAY_AWARD = 124108;
  static readonly REQ_ACTIVITY_FIRST_PAY_AWARD = 124109;
  static readonly REQ_ACTIVITY_TOTAL_DAY_LOGIN_AWARD = 124110;
  static readonly REQ_ACTIVITY_TOTAL_PAY_AWARD = 124111;
  static readonly REQ_ACTIVITY_FIXED_PAY_AWARD = 124112;
  /**
   * The numbers jump from 124112 to 124134. A new request must not simply take the position in
   * this list as its number.
   */
  static readonly REQ_ACTIVITY_LEVEL_REWARD = 124134;
  static readonly RES_ACTIVITY_LIST = 124201;
  static readonly RES_ACTIVITY_LIMIT_SHOP_INFO = 124202;
  static readonly RES_ACTIVITY_LIMIT_SHOP_BUY = 124203;
  static readonly RES_ACTIVITY_CONSUME_SOLO_INFO = 124204;
  static readonly RES_ACTIVITY_CONSUME_AWARD = 124205;
  static readonly RES_ACTIVITY_CONSUME_SERVER_INFO = 124206;
  static readonly RES_ACTIVITY_CONSUME_SERVER_AWARD = 124207;
  static readonly RES_ACTIVITY_CONSUME_SOLO_RANK_INFO = 124208;
  static readonly RES_ACTIVITY_SIGN_UP_INFO = 124209;
  static readonly RES_ACTIVITY_SIGN_UP = 124210;
  static readonly RES_ACTIVITY_SIGN_UP_ADD_UP = 124211;
  static readonly RES_ACTIVITY_EVERY_DAY_PAY_INFO = 124212;
  static readonly RES_ACTIVITY_EVERY_DAY_PAY_AWARD = 124213;
  static readonly RES_ACTIVITY_FIRST_PAY_AWARD = 124214;
  static readonly RES_ACTIVITY_TOTAL_DAY_LOGIN_INFO = 124215;
  static readonly RES_ACTIVITY_TOTAL_DAY_LOGIN_AWARD = 124216;
  static readonly RES_ACTIVITY_TOTAL_PAY_INFO = 124217;
  static readonly RES_ACTIVITY_TOTAL_PAY_AWARD = 124218;
  static readonly RES_ACTIVITY_PAY_SOLO_RANK_INFO = 124219;
  static readonly RES_ACTIVITY_FIXED_PAY = 124220;
  static readonly RES_ACTIVITY_FIXED_PAY_AWARD = 124221;
  /**
   * The answers jump as well, from 124221 to 124238. The award follows at 124239, which is 105
   * above its request, 124134.
   */
  static readonly RES_ACTIVITY_LEVEL_REWARD_INFO = 124238;
  static readonly RES_ACTIVITY_LEVEL_REWARD = 124239;

  // Handbook
  static readonly REQ_SKIN_INFO = 125101;
  static readonly REQ_SKIN_PET_INFO = 125102;
  static readonly REQ_SKIN_AWARD = 125103;
  static readonly REQ_SKIN_ACTIVATE_AWARD = 125104;
  /**
   * This id without a request comes first, so all four pairs that follow are 101 apart, for
   * example 125101 and 125202.
   */
  static readonly RES_SKIN_NEW_MSG = 125201;
  static readonly RES_SKIN_INFO = 125202;
  static readonly RES_SKIN_PET_INFO = 125203;
  static readonly RES_SKIN_AWARD = 125204;
  static readonly RES_SKIN_ACTIVATE_AWARD = 125205;

  // Game master
  static readonly REQ_GM_COM = 199101;

  // Gate server
  static readonly REQ_USER_REGISTER = 202102;
  static readonly REQ_USER_LOGIN = 202103;
  static readonly REQ_USER_QUICK_LOGIN = 202104;
  static readonly REQ_USER_QUICK_IOS_LOGIN = 202105;
  /**
   * `SocketHandler.explain` treats only this id specially. A `state` of 0 or 1 reaches the owner's
   * callback; any other value, say 3, fires LOGIN_REFUSED with the text for `server.gate.login3`,
   * and the callback is not called. The check needs the id as second argument: without it the
   * state counts as 0 and a refusal would pass as a success.
   */
  static readonly RESP_USER_LOGIN = 202201;
  /**
   * 202202 is skipped, so this id is two above RESP_USER_LOGIN.
   */
  static readonly RESP_SERVER_LIST = 202203;
  static readonly RESP_NOTICE_BOARD = 202204;
}
