/*
 * Lists the gifts between friends and the texts announced to players, in which `%s` marks a place
 * to be filled in.
 */
import type { BroadCastInfoConfig, FriendGiftConfig } from '../../../src/tables/rows';
import { table } from '../format.ts';
import { PROPS } from '../names.ts';

/** A gift that costs an item or gems. It increases friendship, and the giver gets a reward. */
const gift = (sid: number, item: 409992001 | 409992002 | 409992003, price: number, awardsId: number) => ({
  sid,
  item,
  price,
  point: price,
  awardsId,
  awardsNum: 1,
  name: PROPS[item].name,
  icon: PROPS[item].icon,
  sumTimes: 180,
  times: 3,
});

/**
 * The free gift is written out because `gift` takes name and icon from `PROPS`, and this one has
 * no item.
 */
export const friendGift = table<FriendGiftConfig>('friend_gift', [
  {
    sid: 1,
    item: 0,
    price: 0,
    point: 5,
    awardsId: 0,
    awardsNum: 0,
    name: '免费礼物',
    icon: '0',
    sumTimes: 10,
    times: 1,
  },
  gift(2, 409992001, 10, 409991103),
  gift(3, 409992002, 50, 409991104),
  gift(4, 409992003, 200, 409991105),
]);

/**
 * The position of a text gives its id, so new ones belong at the end; in between they would shift
 * the ids after them.
 */
export const broadcastInfo = table<BroadCastInfoConfig>(
  'broadcast_info',
  [
    '恭喜玩家%s抽奖获得%s评分的%s！',
    '恭喜%s玩家打造出%s品质的装备%s！',
    '玩家%s已将%s品质%s登录到龙舍等待匹配繁衍！',
    '恭喜玩家%s孵化出了%s品质的%s！',
    '竞技场冠军%s已上线，大家快来膜拜吧！',
    '%s部落发布了部落招募，有意者来看看吧！',
    '巨兽来袭已开启，请前来讨伐！',
    '部落巨兽来袭已开启，请前来讨伐！',
    '恭喜玩家%s在与玩家%s的决斗中胜出，赢得了对手的押金奖励！',
    '%s：小兄弟，想赢我，你还差点。',
    '%s：小样儿～回去练两年再来吧！',
    '%s：对不起！我是个杀手！',
  ].map((model, index) => ({ sid: index + 1, model })),
);
