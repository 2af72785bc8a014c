/*
 * Fills a page with a grid of buttons, one per entry of `dialogs`, and each click opens a dialog,
 * tip or floating message with sample content. Titles and openers live in the same array, and its
 * position links them: the layout makes button i and the constructor binds opener i to it. The
 * constructor also reads the tables, sets two player fields, initialises the layers and fills the
 * tips pool before it binds the clicks, so this setup runs before an opener can.
 */
import { RoleAttributeType, VipBuyType } from '../../core';
import { layout, stage } from '../../engine';
import { GameDataManager, HeroVo } from '../../state';
import { tableFiles } from '../../tables/testTables';
import {
  BuybyVipDialog,
  ConfirmationDialog,
  ExplainTip,
  GetHeroView,
  GoodsPreviewDialog,
  GoStrengthenDialog,
  InfoTips,
  LayerManager,
  ModuleLoadingView,
  NoMoneyTip,
  NotifyDialog,
  SureDialog,
  TextTips,
  TipsManager,
} from '../../ui';
import { button, heading } from '../../ui/parts';
import { readTables } from '../gameTables';
import { PAGE, type Section } from '../section';

/**
 * One 24-character sentence repeated twelve times, 288 characters; slicing it to 110 cuts inside
 * the fifth sentence, and repeating it three times gives 864.
 */
const long = '龙舍里的小龙们今天又长大了一些，记得去看看它们。'.repeat(12);

/**
 * The button flag is set on every call because both notices go through the same
 * `NotifyDialog.ins`.
 */
function showNotice(content: string, hasButtons: boolean): void {
  NotifyDialog.ins.setVisibleBtn(hasButtons);
  NotifyDialog.ins.show('龙谷公告', content);
}

function showSure(text: string): void {
  const dialog = new SureDialog(true);
  dialog.SetTitle('今日次数已用完');
  dialog.SetText(text);
  dialog.ShowMask(true);
  LayerManager.ins.addToLayer(dialog, LayerManager.UI_LAYER, false, true);
}

function showPurchase(): void {
  const dialog = new BuybyVipDialog(VipBuyType.ARENA);
  dialog.updateView(1);
  LayerManager.ins.addToLayer(dialog, LayerManager.UI_LAYER, false, true);
}

function showLoading(): void {
  ModuleLoadingView.ins.show();
  setTimeout(() => ModuleLoadingView.ins.setProgress(1), 2500);
}

function showDragon(): void {
  // The random index stays below the length. With an empty list, `kind` is undefined and
  // `configId` below becomes 0.
  const kinds = readTables().getHeroTypeConfigs().values;
  const kind = kinds[Math.floor(Math.random() * kinds.length)];
  const grades = { atkQuality: 5, defQuality: 3, hpQuality: 7, spdQuality: 4 };
  const features = readTables()
    .heroFeatureDic.values.slice(0, 5)
    .map(({ sid }) => sid);
  GetHeroView.ins.show(
    Object.assign(new HeroVo(), {
      configId: kind?.sid ?? 0,
      image: 11,
      qualityId: 10020,
      featureList: features,
      ...grades,
    }),
  );
}

function showPreview(): void {
  const props = readTables().propDic.values.slice(0, 12);
  new GoodsPreviewDialog('奖励预览', [{ id: 102, num: 5000 }, ...props.map(({ sid }) => ({ id: sid, num: 3 }))]).open();
}

/**
 * Stands in for a skill, and for an item when the table has 30 rows or fewer. The casts to `never`
 * switch off type checks, so the compiler will not report fields it lacks.
 */
const skillText = { name: '一个名字很长很长的技能', skillDesc: long, icon: 'missing' };

const showGains = () =>
  TipsManager.ins.showCenterFloatMsgsByDelTime(
    [
      { text: '你获得了:金贝*500', id: RoleAttributeType.GOLD },
      { text: '你获得了:钻石*5', id: RoleAttributeType.GEMS },
      { text: '生命+120', skin: 'common/att_life.png' },
      '活跃度*10',
    ],
    22,
    '#EDE8DA',
  );

/**
 * Order matters: the index gives a button its name, its grid cell and its opener, so an entry can
 * be added or moved here without touching the page.
 */
const dialogs: [title: string, open: () => void][] = [
  ['询问', () => ConfirmationDialog.ins.show('确定花费 50 钻石刷新对手列表吗？')],
  ['长问题', () => ConfirmationDialog.ins.show(long.slice(0, 110))],
  ['公告', () => showNotice('驯龙师，你来了！\n小龙们已经在龙舍里等你了。', false)],
  ['长公告', () => showNotice(long.repeat(3), true)],
  ['通知', () => showSure('提升贵族等级可以增加每日快速冒险的次数。')],
  ['长通知', () => showSure(long.repeat(2))],
  ['金贝不足', () => NoMoneyTip.ins.show(0)],
  ['钻石不足', () => NoMoneyTip.ins.show(1)],
  ['购买次数', showPurchase],
  ['变强', () => GoStrengthenDialog.ins.show()],
  ['规则', () => new ExplainTip(2).open()],
  ['没有规则', () => new ExplainTip(999).open()],
  [
    '物品说明',
    () => InfoTips.ins.showByGood(readTables().propDic.values[30] ?? ({ ...skillText, desc: '', effect: 1 } as never)),
  ],
  ['长说明', () => InfoTips.ins.showBySkill(skillText as never)],
  ['克制关系', () => InfoTips.ins.showBypropertyRes()],
  ['奖励预览', showPreview],
  ['空预览', () => new GoodsPreviewDialog('奖励预览', []).open()],
  ['气泡', () => TextTips.ins.show('松手就消失')],
  ['飘字', () => TipsManager.ins.showCenterFloatMsg('2秒之后才能扫荡')],
  ['获得', showGains],
  ['新的宠物', showDragon],
  ['载入', showLoading],
];

/**
 * Three columns, 216 apart with 204-wide buttons, leave gaps of 12. Entry 4 lands in column 1, row
 * 1, at x 216 and y 156.
 */
class Page extends layout({
  type: 'View',
  props: PAGE,
  child: [
    heading('提示', 0),
    ...dialogs.map(([title], i) =>
      button(`btn_${i}`, title, 'teal', { x: (i % 3) * 216, y: 60 + Math.floor(i / 3) * 96, width: 204 }),
    ),
  ],
}) {
  constructor() {
    super();
    readTables();
    GameDataManager.ins.selfPlayerData.mapSceneMaxId = 10010n;
    GameDataManager.ins.selfPlayerData.vipId = 3n;
    LayerManager.ins.init();
    TipsManager.fillPool();
    dialogs.forEach(([, open], i) => {
      // Child 0 is the heading, so button i is child i + 1; a new node placed before the buttons
      // would shift every binding. A missing child is skipped silently.
      this.childAt(i + 1)?.on('click', stage, open);
    });
  }
}

const atlases = [
  'bag',
  'hero',
  'rolehead',
  'Activity',
  'main',
  'gacha',
  'equip/detail',
  'vip',
  'mail',
  'battlesuccess',
  'login',
  'free',
];

export default {
  title: '对话框',
  order: 70,
  files: [...tableFiles, ...atlases.map((name) => `res/atlas/${name}.atlas`)],
  page: Page,
} satisfies Section;
