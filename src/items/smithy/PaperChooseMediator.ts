/*
 * Lists the blueprints in the bag and passes the chosen one to the `choose` callback. The list is
 * collected once when the window opens, already sorted by `blueprints`, and each row is then drawn
 * against the player's mastery level. Choosing a row notifies the opener, closes the window and
 * completes the guide step, in that order.
 */
import { BagItemType, GameConfig, SoundsManager } from '../../core';
import type { Sprite } from '../../engine';
import { GameDataManager, type PropVo, pages } from '../../state';
import { Screen } from '../../ui';
import { inks } from '../../ui/parts';
import { attributeName } from '../attributes';
import { choiceUI } from '../choice/ChoiceUI';
import type { EquipPaperItemUI } from '../choice/EquipPaperItemUI';
import { showRowName } from '../choice/showRowName';
import { blueprints, levelOf } from './papers';

const EquipPaperChooseUI = choiceUI('选择图纸', 'lab_NonePaper', '暂无装备图纸');

const MASTERY = { enough: '#8a6238', short: '#c8321e' } as const;

/** Chooses the blueprint for the smithy. */
export class PaperChooseMediator extends Screen<InstanceType<typeof EquipPaperChooseUI>> {
  protected override readonly page = pages.MEDIATOR_BLUEPRINT;

  constructor(private readonly choose: (paper: PropVo) => unknown) {
    super();
  }

  private get mastery(): number {
    // Converted from bigint because the required levels from the table are plain numbers. A player
    // without a mastery level counts as 0.
    return Number(GameDataManager.ins.selfPlayerData.masteryLv ?? 0n);
  }

  protected initView(): void {
    const view = this.show(new EquipPaperChooseUI());
    // At mastery 3, a blueprint for level 2 with quality 1 comes before one for level 5 with
    // quality 4, because being usable outweighs quality.
    const papers = blueprints(GameDataManager.ins.bagGoodsDic.values, this.mastery);
    this.closeWith(view.btn_Close);
    this.fill(view.list_Select, papers, this.drawPaper, this.onChose);
    view.lab_NonePaper.visible = papers.length === 0;
  }

  private drawPaper(row: EquipPaperItemUI, paper: PropVo): void {
    const { name = '', quality = 0, number1 = 0, number2 = 0, number5 = '0' } = paper.getPropConfig() ?? {};
    const level = levelOf(paper);
    const isMastered = this.mastery >= level;
    row.view_Icon.setData(BagItemType.GOODS, { id: paper.configId }, true, true);
    // `number5` is text, and '0' stands for no value, so it is passed on as undefined.
    showRowName(row, name, GameConfig.QUALITY_COLORS[quality] ?? inks.light, number5 === '0' ? undefined : number5);
    row.box_Count.visible = true;
    row.lab_Count.text = paper.num;
    row.lab_attTip.text = `基础属性:${attributeName(number1)}+${number2}`;
    row.lab_BaseProperty.text = '';
    row.lab_MasteryTip.text = `需求熟练度等级:${level}`;
    row.lab_MasteryTip.color = isMastered ? MASTERY.enough : MASTERY.short;
    // The row layout is shared with other choices; labels that blueprints do not use are emptied.
    for (const label of [row.lab_extPro0, row.lab_extPro1, row.lab_extPro2, row.lab_extPro3]) label.text = '';
    row.btn_Chose.disabled = !isMastered;
  }

  private onChose(paper: PropVo, hit: Sprite | undefined, row: EquipPaperItemUI): void {
    // The handler receives taps on the whole row, but only the button chooses. It is disabled for
    // blueprints above the player's mastery.
    if (hit !== row.btn_Chose) return;
    SoundsManager.ins.playEffect('common_click_2');
    this.choose(paper);
    this.dispose();
    this.guideStepDone();
  }
}
