import { chance, shuffled } from '../chance.ts';
import { table } from '../format.ts';

/** A family name of one character and given names of one or two, as the dice of role creation mix them. */
const SURNAMES = [
  ...'赵钱孙李周吴郑王冯陈褚卫蒋沈韩杨朱秦许何吕张孔曹严华金魏陶姜谢邹柏水苏潘葛范彭鲁韦马苗方任袁柳鲍史唐薛雷贺倪汤罗毕郝安常乐于傅齐康余顾孟黄穆萧尹姚邵汪毛狄米贝明计成戴宋庞熊纪舒项祝董梁杜阮蓝季贾路江童颜郭梅林钟徐邱骆高夏蔡田樊胡凌霍万柯莫白云龙风叶程陆甘石',
];
const MEN = [
  ...'岩峰磊炎焱烈燃山川海洋涛浩宇辰星岳松柏枫桐林森雷霆锋铮鸿鹏骏骁翔翼朗明晖曜昊天行远航舟野牧耕石坚毅恒诚信义勇武威振兴旺冬春秋夏阳',
  ...[
    '子昂',
    '长风',
    '小虎',
    '大山',
    '云飞',
    '一鸣',
    '星河',
    '逐风',
    '牧野',
    '远山',
    '青松',
    '铁柱',
    '阿福',
    '小满',
    '立春',
    '归舟',
    '破晓',
    '无忧',
    '听雷',
    '踏浪',
  ],
  ...[
    '乘风',
    '南星',
    '北辰',
    '东篱',
    '西洲',
    '知行',
    '思远',
    '景行',
    '怀山',
    '望岳',
    '千帆',
    '百川',
    '守拙',
    '大力',
    '阿牛',
    '小龙',
    '火生',
    '木生',
    '石生',
  ],
];
const WOMEN = [
  ...'岚霞雪霜露雨晴云月星瑶琪琳琅珊瑚珠玉蓉莲荷菊兰梅桃杏桂枝叶芽苗禾穗茉莉薇蔷葵萱芷芸英华灵秀慧雅静宁柔婉悦欢笑乐羽翎鹂燕莺蝶',
  ...[
    '小鱼',
    '阿梨',
    '半夏',
    '白露',
    '青禾',
    '知夏',
    '听雨',
    '晚晴',
    '初雪',
    '星眠',
    '云舒',
    '铃兰',
    '小满',
    '念念',
    '朵朵',
    '芽芽',
    '糖糖',
    '果果',
    '叶子',
    '阿萤',
  ],
  ...[
    '南枝',
    '采薇',
    '如意',
    '拾光',
    '忘忧',
    '春芽',
    '雨桐',
    '雪见',
    '月牙',
    '星语',
    '若水',
    '清欢',
    '暖阳',
    '晨露',
    '微光',
    '安然',
    '小棠',
    '阿蛮',
    '花晚',
    '鹿鸣',
  ],
];

const ROWS = 408;

/** Each column in its own order, begun anew when it runs out; `first` is hardly ever drawn. */
function column(first: string, names: readonly string[], seed: number): string[] {
  const random = chance(seed);
  const list = [first];
  while (list.length < ROWS) list.push(...shuffled(names, random));
  return list.slice(0, ROWS);
}

const [surnames, men, women] = [column('赵', SURNAMES, 1), column('之玉', MEN, 2), column('紫萱', WOMEN, 3)];

export const playerRandomName = table<{ surname: string; manname: string; womanname: string }>(
  'player_random_name',
  surnames.map((surname, index) => ({ surname, manname: men[index] ?? '', womanname: women[index] ?? '' })),
);
