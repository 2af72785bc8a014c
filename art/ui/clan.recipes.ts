// Clans: coins, chests of the common work, words.

import { ellipse, face, glow, inked, tones } from '../kit/index.ts';
import { atlas } from '../pipeline/pictures.ts';
import { coin, coinPicture, inFrame } from './marks.ts';
import { type Draw, label, labels, sized, stamp, tabWords, titles, wordButton } from './parts.ts';
import { chestFrames } from './prizes.ts';

const ring = (shine: boolean): Draw =>
  sized(
    112,
    60,
    shine && ellipse(56, 30, 56, 30, { fill: glow('lamp') }),
    ellipse(56, 32, 44, 18, { fill: tones.wood.edge, ...inked }),
    ellipse(56, 28, 44, 18, { fill: face(shine ? 'gold' : 'stone'), ...inked }),
  );

const buildings = {
  img_txt_blsd: '部落商店',
  img_txt_task: '部落任务',
  img_txt_blsl: '部落讨伐',
  img_txt_blzb: '部落争霸',
};

export default [
  atlas('res/atlas/clan.atlas', {
    'img_ghb.png': coinPicture(40, 'coral', 'tribal-mask'),
    'img_dablb.png': inFrame((px) => coin(px, 'coral', 'tribal-mask')),
    'img_ghgx.png': coinPicture(40, 'water', 'shaking-hands'),
    'clip_bx1.png': chestFrames('wood', 92),
    'clip_bx2.png': chestFrames('jade', 92),
    'clip_bx3.png': chestFrames('water', 92),
    'clip_bx4.png': chestFrames('dark', 92),
    'img_bg_ghgx.png': ring(false),
    'img_bg_ghgx2.png': ring(true),
    'img_bg_ghgx3.png': ring(true),
    'icon_xiangqing.png': wordButton('详情', 'teal', 124, 68),
    'img_ysq.png': wordButton('已申请', 'stone', 124, 68, 28),
    'clip_txt_jx.png': label('捐献'),
    ...tabWords({ gongxinxi: '部落信息', jxriz: '捐献日志' }),
    ...titles({
      img_txt_ptjx: '普通捐献',
      img_txt_gjjx: '高级捐献',
      img_txt_hhjx: '豪华捐献',
      img_txt_jjzx: '部落建筑',
      img_txt_sqlbtip: '申请列表',
      ...buildings,
    }),
    ...labels({
      img_txt_agree: '同意',
      img_txt_refuse: '拒绝',
      img_txt_ckgd: '查看更多',
      img_txt_qw: '前往',
      img_txt_sj: '升级',
      img_txt_sq: '申请',
      img_txt_sqsz: '申请设置',
      img_txt_sure: '确定',
      img_txt_xggz: '修改公告',
      img_txt_xgmc: '修改名称',
      img_txt_xgxy: '修改宣言',
      img_txt_xiugai: '修改',
    }),
    'img_txt_over.png': stamp('已完成', 'jade', 26),
  }),
  atlas('res/atlas/clan_1.atlas', {}, { prefix: 'clan/' }),
];
