/** Letters from residents to their friends, with attachments. */
export const letters: readonly (readonly [title: string, content: string, goods: string])[] = [
  ['山谷来信', '今天谷里下了小雨，龙们都挤在屋檐下打呼噜。给你留了些肉，别让它们饿着。', '401011001,5'],
  ['路过集市', '在集市上看见这个，想起你的龙正好用得上。', '401031001,3'],
  ['远行途中', '走了三天山路，捡到一袋金贝，分你一半！', '102,800'],
  ['好久不见', '最近忙着孵蛋，都没空找你聊天。等小家伙出壳了，一定带来给你看。', '0'],
];
