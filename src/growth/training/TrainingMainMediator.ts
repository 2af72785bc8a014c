/*
 * Runs the training ground: it keeps the list of unlocked places as the server reports it and
 * draws it onto the items of the view. Index i means the same place in `grids` and in
 * `view.items`, and an item without an entry in `grids` is locked. Server messages replace entries
 * in `grids` and then redraw all items, while a timer refreshes only the texts that change with
 * time. Taps open the dragon list or ask the server to end a training; the places themselves
 * change only when the server answers.
 */
import { SoundsManager } from '../../core';
import { ClientSender, type Message, Protocol } from '../../net';
import { GameDataManager, pages } from '../../state';
import { ClientComData } from '../../tables';
import { ConfirmationDialog, Screen } from '../../ui';
import { buttonSkins } from '../../ui/parts';
import { UIRole } from '../../ui/roles';
import { emptyFilter } from './freeDragons';
import { TrainingGridVo } from './TrainingGridVo';
import { TrainingMainUI } from './TrainingMainUI';
import { TrainingPopupMediator } from './TrainingPopupMediator';
import { TrainingSelectMediator } from './TrainingSelectMediator';
import type { TraningItemUI } from './TraningItemUI';

const RULE = 4;
const SECOND = 1000;

enum List {
  CHANGED = 3,
  ALL = 4,
}

/** The training ground. Dragons gain experience here for some hours. */
export class TrainingMainMediator extends Screen<TrainingMainUI> {
  static readonly layout = TrainingMainUI;
  protected override readonly page = pages.MEDIATOR_DRAGON_FIELD;
  private grids: TrainingGridVo[] = [];
  /**
   * The dragon model shown on each item, with the dragon that it belongs to, so that a redraw can
   * tell whether the model still fits.
   */
  private readonly roles = new Map<TraningItemUI, { readonly petId: bigint; readonly role: UIRole }>();
  /** Filters of the dragon list. They are kept while this screen is open. */
  private readonly filter = emptyFilter();
  private chooser: TrainingSelectMediator | undefined;

  protected initView(): void {
    const view = this.show(new TrainingMainUI());
    this.closeWith(view.btn_Exit);
    this.explainWith(view.btn_Rule, RULE);
    for (const [i, item] of view.items.entries()) {
      this.tapWithSound(item.view_AddHero, 'common_click_2', () => this.addHeroEvent(i));
      this.tap(item.btn_Training, () => this.onClickEndTraining(i));
      this.tap(item.view_close, () => this.couldntOpen(i));
    }
    // The handlers are registered before the request goes out, so that its answer finds them. The
    // items stay hidden until that answer is drawn.
    this.answer(Protocol.RES_DRILL_GRID_INFO, this.servGridInfoResponse);
    this.answer(Protocol.RES_DRILL_PET_END, this.servPetEndResponse);
    this.every(SECOND, this.drawTimes);
    ClientSender.reqDrillGridInfo();
  }

  protected override closing(): void {
    // Models are created by hand in `drawDragon`, so they are released by hand as well.
    for (const { role } of this.roles.values()) role.dispose();
  }

  private servGridInfoResponse({ type, gridList }: Message<typeof Protocol.RES_DRILL_GRID_INFO>): void {
    const grids = gridList.map((grid) => new TrainingGridVo(grid));
    if (type === List.ALL) this.grids = grids;
    else if (type === List.CHANGED) {
      // Replaces places by id and keeps their order. An id that is not in the list yet is not
      // added; only a full list does that.
      this.grids = this.grids.map((old) => grids.find(({ id }) => id === old.id) ?? old);
      // The open dragon list was made for the state before this change, so it is closed.
      this.chooser?.dispose();
    } else ClientSender.reqDrillGridInfo();
    this.drawItems();
  }

  private servPetEndResponse({ petId, exp, skillExp, time, grid }: Message<typeof Protocol.RES_DRILL_PET_END>): void {
    const hero = GameDataManager.ins.getHeroVoByHeroId(petId);
    // The popup needs the name of the dragon. If the dragon is no longer known, the popup is left
    // out, but the place is still updated.
    if (hero) this.openChild(new TrainingPopupMediator({ name: hero.name, exp, skillExp, time }));
    // The defaults describe a free place. `grid` is spread last, so the fields that the server
    // sends win over them; without `grid` the place simply becomes free.
    this.grids = this.grids.map((old) =>
      old.petId === petId ? new TrainingGridVo({ id: old.id, petId: 0n, drillId: 0, time: 0, ...grid }) : old,
    );
    this.drawItems();
  }

  private drawItems(): void {
    for (const [i, item] of this.view.items.entries()) {
      const grid = this.grids[i];
      // No entry means locked, a `petId` of 0n means free, anything else means taken.
      const isTaken = grid !== undefined && grid.petId !== 0n;
      item.visible = true;
      item.view_AddHero.visible = !isTaken;
      item.view_AddHero.disabled = !grid;
      item.view_close.visible = !grid;
      item.clip_halo.visible = isTaken || !grid;
      item.view_training.visible = isTaken;
      // The model of a dragon that has left stays in `roles`, hidden along with `view_training`,
      // until another dragon takes the place or the screen closes.
      if (!isTaken) continue;
      item.btn_Training.skin = grid.time > 0 ? buttonSkins.gold : buttonSkins.jade;
      item.btn_Training.label = grid.time > 0 ? '结束训练' : '完成训练';
      this.drawDragon(item, grid, i);
    }
    // Fills in the times at once instead of leaving old texts until the next tick.
    this.drawTimes();
  }

  /** Dragons on the right face left. */
  private drawDragon(item: TraningItemUI, { petId }: TrainingGridVo, i: number): void {
    const last = this.roles.get(item);
    // The same dragon keeps its model, so a redraw does not build it anew.
    if (last?.petId === petId) return;
    last?.role.dispose();
    this.roles.delete(item);
    const hero = GameDataManager.ins.getHeroVoByHeroId(petId);
    if (!hero) return;
    const role = new UIRole(hero.configId, false, hero.image);
    role.addParent(item.boxRoleUI, 0, 0, i % 2 ? 1 : -1, 1);
    this.roles.set(item, { petId, role });
  }

  private drawTimes(): void {
    for (const [i, item] of this.view.items.entries()) {
      const grid = this.grids[i];
      // Skips locked and free places alike, because 0n is falsy.
      if (!grid?.petId) continue;
      const { gains } = grid;
      item.time_LeaveTraining.text = grid.getDrillTimeString();
      item.lab_Exp.text = gains ? `宠物经验：${gains.exp}` : '';
      item.lab_SkillExp.text = gains ? `技能经验：${gains.skillExp}` : '';
    }
  }

  private addHeroEvent(i: number): void {
    const grid = this.grids[i];
    if (!grid) return;
    this.chooser?.dispose();
    // The list writes into this same filter object, which is how the filters outlive the list.
    this.chooser = this.openChild(new TrainingSelectMediator(grid.id, this.filter));
  }

  private onClickEndTraining(i: number): void {
    const grid = this.grids[i];
    if (!grid) return;
    const ask = () => ClientSender.reqDrillPetEnd(grid.id);
    SoundsManager.ins.playEffect(grid.time > 0 ? 'cancel_click' : 'common_click_2');
    // Only ending early needs a confirmation, since the price is not paid back.
    if (grid.time > 0) ConfirmationDialog.ins.show('是否立即结束训练\n（进行训练的消耗将不会返还）', ask);
    else ask();
  }

  private couldntOpen(i: number): void {
    ConfirmationDialog.ins.show(`未满足条件，不可使用，需要达到${ClientComData.trainingLatticePay[i] ?? ''}`);
  }
}
