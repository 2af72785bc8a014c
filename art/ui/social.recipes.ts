// Chat, friends, mail, rankings.

import {
  at,
  card,
  circle,
  column,
  drawn,
  face,
  framed,
  icon,
  inked,
  outline,
  path,
  rect,
  type ToneName,
  tones,
} from '../kit/index.ts';
import { atlas } from '../pipeline/pictures.ts';
import { keeper } from './keeper.ts';
import { type Draw, labels, medal, round, sized, stamp, tabWords, titles, wordButton, wordFrames } from './parts.ts';

/** A speech bubble whose tail is at the left; stretches between margins of 24, 24, 20 and 30. */
const bubble = (tone: ToneName): Draw =>
  sized(
    90,
    64,
    path('M14 24L2 30L16 38', { fill: face(tone), ...inked, strokeWidth: 2.5 }),
    rect(13, 3, 74, 56, 16, { fill: face(tone), ...inked, strokeWidth: 2.5 }),
    path('M15 25L6 30L15 36Z', { fill: tones[tone].base }),
  );

/** Frame 0 is an opened letter, 1 a sealed one. */
const envelopes = () => {
  const body = path('M6 28H90V74C90 78 87 80 84 80H12C9 80 6 78 6 74Z', { fill: face('cream'), ...inked });
  const folds = path('M8 78L38 54M88 78L58 54', outline(tones.parchment.edge, 3));
  const open = [
    path('M6 30L48 4L90 30V40H6Z', { fill: tones.parchment.deep, ...inked }),
    rect(18, 14, 60, 50, 4, { fill: '#fffdf5', ...inked, strokeWidth: 2.4 }),
    path('M28 26H68M28 36H60', outline(tones.sand.deep, 3)),
    path('M6 36L48 62L90 36V74C90 78 87 80 84 80H12C9 80 6 78 6 74Z', { fill: face('cream'), ...inked }),
    folds,
  ];
  const shut = [
    body,
    folds,
    path('M6 28H90L52 58Q48 61 44 58Z', { fill: face('parchment'), ...inked }),
    circle(48, 56, 11, { fill: face('coral'), ...inked }),
    path('M48 61C41 57 42 50 48 53C54 50 55 57 48 61Z', { fill: tones.coral.light }),
  ];
  return column(96, 84, open, shut);
};

const portrait = (who: 'boy' | 'girl'): Draw => sized(112, 116, at(6, 5, framed(100, 100, 26, keeper(who))));

const cardPair = (text: string) => wordFrames(text, ['light', 'stone'], 34);

export default [
  atlas('res/atlas/chat.atlas', {
    'btn_shareon.png': wordButton('分享', 'gold', 124, 68),
    'btn_shenqing.png': wordButton('申请', 'jade', 124, 68),
  }),
  atlas('res/atlas/friend.atlas', {
    'chat.png': bubble('cream'),
    'img_mydhk.png': bubble('wind'),
    'img_boy.png': portrait('boy'),
    'img_girl.png': portrait('girl'),
    'img_news.png': sized(
      74,
      78,
      at(
        37,
        36,
        medal(68, 'coral', (px) => drawn('letter', px)),
      ),
    ),
    'img_bg_hyzs.png': sized(120, 120, at(2, 2, card(116, 110))),
    'img_ss.png': sized(72, 72, icon('magnifying-glass', 72, 'gold')),
    ...tabWords({ clip_txct_hylb: '好友列表', clip_txt_hmd: '黑名单', clip_txt_hysq: '好友申请' }),
    ...labels({
      img_fq: '放弃',
      img_txt_agree: '同意',
      img_txt_apply: '申请',
      img_txt_gmlw: '购买礼物',
      img_txt_ignore: '忽略',
      img_txt_jhmd: '拉黑',
      img_txt_juedou: '决斗',
      img_txt_mfzl: '免费赠礼',
      img_txt_present: '赠送',
      img_txt_private: '私聊',
      img_txt_qbhl: '全部忽略',
      img_txt_qbty: '全部同意',
      img_txt_remove: '移除',
      img_txt_search: '查找',
      img_txt_shanchu: '删除',
      img_txt_sqhy: '加为好友',
      img_txt_tjhy2: '推荐好友',
      img_txt_yjzs: '一键赠送',
      img_tz: '挑战',
    }),
    ...titles({ img_txt_tiphy: '好友', img_txt_tjhy: '推荐好友', img_txt_zslw: '赠送礼物' }),
    'img_txt_over apply.png': stamp('已申请', 'jade'),
    'img_txt_sold out.png': stamp('已售罄'),
  }),
  atlas('res/atlas/mail.atlas', {
    'clip_yxxf.png': envelopes,
    'img_bx.png': sized(64, 64, drawn('chest', 64)),
    'arrow.png': round('right', 'gold', 40),
    ...titles({ img_txt_emil: '邮件' }),
    ...labels({ img_txt_lq: '领取', img_txt_yjlq: '一键领取', img_txt_yjsc: '一键删除', img_txt_ylq: '已领取' }),
    'img_ylq3.png': stamp('已领取', 'jade', 22),
  }),
  atlas('res/atlas/rank.atlas', {
    'z01.png': cardPair('战力'),
    'z02.png': cardPair('竞技'),
    'z03.png': cardPair('部落'),
    'z04.png': cardPair('关卡'),
  }),
];
