/** Messages that residents send unprompted. `{name}` is replaced by a player who is online. */
export const smallTalk: readonly string[] = [
  '今天的夕阳真好看，带着龙去海边走了一圈[:3]',
  '有人一起去打巨兽吗？还差两个位置',
  '原来喂生肉长得这么快，我才知道',
  '龙舍里终于孵出一只S品质的，开心一整天[:8]',
  '请问金贝怎么攒得快一点？',
  '竞技场今天手气不错，连赢三场',
  '谁家的云绒龙愿意繁衍？我这边有只女孩子',
  '部落的箱子又满啦，记得去领哦',
  '刚把装备强化到加七，手都在抖[:12]',
  '新来的朋友别着急，先把阵容练满五只',
  '神秘商人来过了吗？我好像又错过了',
  '晚上好呀，{name}[:1]',
  '古树又长高了一截，全体属性都涨了',
  '早点休息，明天签到有好东西',
  '打不过首领就去看看天赋，换一个上阵就过了',
  '有没有人觉得影环龙越看越可爱[:7]',
];

/** Answers by topic. The first matching topic is used. */
const answers: readonly (readonly [about: RegExp, ...answers: string[]])[] = [
  [/"type":1/, '哇，这只龙真漂亮！', '资质不错呀，好好养[:8]', '羡慕，我也想要一只'],
  [/"type":2/, '好装备！哪里打的？', '这个强化上去很厉害的', '配你的龙正合适[:3]'],
  [/你好|大家好|早上好|晚上好|早安|晚安|hello|\bhi\b/i, '你好呀[:1]', '欢迎欢迎！', '嗨，今天也要加油哦'],
  [/谢谢|感谢|多谢/, '不客气～', '小事一桩[:3]', '互相帮助嘛'],
  [/部落/, '我们部落还有位置，快来申请吧', '部落人多热闹，巨兽也好打'],
  [/装备|强化|锻造/, '先强化头上的装备，攻击涨得最快', '铁匠铺每天都去看看，总有用得上的'],
  [/繁衍|龙舍|孵/, '多看看市场，好资质的要耐心等', '两只都优秀，孩子才会更好'],
  [
    /怎么|如何|哪里|什么|吗[？?]?$|[？?]$/,
    '我也在摸索，先跟着任务走准没错',
    '点开界面上的问号看看，写得很清楚',
    '试试看，失败了也不亏',
  ],
];

const others = ['哈哈[:2]', '说得对', '嗯嗯，我也这么想', '有道理！', '真的呀？[:13]', '加油！'] as const;

/** Returns possible answers to a message. */
export function answersTo(line: string): readonly string[] {
  const [, ...fitting] = answers.find(([about]) => about.test(line)) ?? [undefined, ...others];
  return fitting;
}

/** Messages from befriended residents. */
export const greetings: readonly string[] = [
  '在吗？今天一起去打巨兽吧',
  '我给古树浇过水啦，你也记得去看看[:1]',
  '你的龙又变强了，真厉害！',
  '好久没聊了，最近怎么样？',
];
