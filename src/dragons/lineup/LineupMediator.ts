import { SoundsManager } from '../../core';
import { Sprite, type StagePointerEvent, stage } from '../../engine';
import { ClientSender } from '../../net';
import { CollectionDataManager, GameDataManager, type HeroVo, pages } from '../../state';
import { ClientComData } from '../../tables';
import { LineupGridVo } from '../../tables/records/LineupGridVo';
import { InfoTips, LayerManager, TipsManager } from '../../ui';
import { DragonView } from '../DragonView';
import { HeroGridInfoHandler } from '../handlers';
import { LineupGridMediator, stand } from './LineupGridMediator';
import { CELL_SCALE, LineupViewUI } from './LineupViewUI';
import { countKind, mostOf, strongest } from './strongest';
import { TeamRecommendMediator } from './TeamRecommendMediator';

/** A dragon under the finger. */
interface Carried {
  hero: HeroVo;
  /** Where it stood; none for one that comes from the list. */
  from: LineupGridMediator | undefined;
  figure: Sprite;
  /** From the finger to the feet: one that is grasped on the field does not jump. */
  grip: { x: number; y: number };
}

const tell = (text: string): void => TipsManager.ins.showCenterFloatMsg(text);

/** The five who fight. They are dragged from place to place, and from the list onto the field. */
export class LineupMediator extends DragonView<LineupViewUI> {
  private lineupGrids: LineupGridMediator[] = [];
  private carried: Carried | undefined;

  protected initView(): void {
    const view = this.show(new LineupViewUI(), this.heroMediator.topBoxView);
    const cells = [view.grid0, view.grid1, view.grid2, view.grid3, view.grid4];
    this.lineupGrids = cells.map((cell) => new LineupGridMediator(cell));
    for (const cell of this.lineupGrids) this.tap(cell.view, this.onTapGrid, cell);
    this.listenTo(view, 'press', this.onPress);
    this.listenTo(stage, 'move', this.onMove);
    this.listenTo(stage, 'release', this.onRelease);
    this.tapWithSound(view.btnInfo, 'cutover_click', () => this.heroMediator.showEquipMediator());
    this.tapWithSound(view.btn_AutoUp, 'common_click_2', this.onAutoUp);
    this.tap(view.img_property, () => InfoTips.ins.showBypropertyRes());
    this.tap(view.btn_recommend, () => this.openChild(new TeamRecommendMediator()));
    this.answer(HeroGridInfoHandler, this.heroUpdateLineupHandler);
    this.showLineup();
    if (this.heroVo) this.updateProperty(this.heroVo);
    CollectionDataManager.ins.setCurrentPage(pages.MEDIATOR_TROOPS);
  }

  protected override closing(): void {
    this.drop();
  }

  updateProperty(heroVo: HeroVo): void {
    this.heroVo = heroVo;
    this.view.lblForce.text = heroVo.attInfo?.force ?? 0;
  }

  /** Taps in the list send a dragon onto the field and call it back. */
  override pick(heroVo: HeroVo): void {
    const { upHeroVos } = GameDataManager.ins.selfPlayerData;
    const { heroId, lineupGrid: gridId } = heroVo;
    if (gridId >= 0) {
      if (upHeroVos.length <= 1) tell('阵上至少有一个宠物！');
      else ClientSender.reqPetAlterGrid(LineupGridVo.REMOVE, [{ gridId, heroId }]);
      return;
    }
    const free = this.lineupGrids.findIndex((cell) => !cell.heroVo);
    if (free >= 0) this.acceptDragGrid(free, heroVo);
  }

  /** One that stands on the field already is taken from there. */
  override lift(heroVo: HeroVo): boolean {
    this.carry(heroVo, this.lineupGrids[heroVo.lineupGrid]);
    return true;
  }

  /** Asks for a dragon on a place. */
  acceptDragGrid(lineupId: number, heroVo: HeroVo): void {
    SoundsManager.ins.playEffect('formation_click');
    const record = this.lineupGrids[lineupId]?.lineupVo;
    const { upHeroVos } = GameDataManager.ins.selfPlayerData;
    if (!record) tell('阵型格子暂未开放');
    else if (record.heroId === heroVo.heroId) tell('该宠物已在此格子上');
    else if (countKind(upHeroVos, heroVo) >= mostOf(heroVo)) tell('此类型上阵已达上限！');
    else ClientSender.reqPetAlterGrid(LineupGridVo.ADD, [{ gridId: lineupId, heroId: heroVo.heroId }]);
  }

  // What stands where

  private heroUpdateLineupHandler(): void {
    this.showLineup();
    this.heroMediator.updateListIconSelect();
    this.guideStepDone();
  }

  private showLineup(): void {
    const { heroLineupDic } = GameDataManager.ins.selfPlayerData;
    for (const [gridId, cell] of this.lineupGrids.entries()) {
      cell.lineupVo = heroLineupDic.get(gridId);
      const hero = GameDataManager.ins.getHeroVoByHeroId(cell.lineupVo?.heroId);
      if (hero) cell.setUpHero(hero);
      else if (!cell.lineupVo?.heroId) cell.revokeUpHero();
    }
    this.showLocks();
  }

  private showLocks(): void {
    const { lab_grid3, lab_grid4 } = this.view;
    const levels = ClientComData.petSlotUnlockLv.split(',').map(Number);
    const { level = 0n } = GameDataManager.ins.selfPlayerData;
    for (const [words, needed = 0] of [[lab_grid3, levels[3]] as const, [lab_grid4, levels[4]] as const]) {
      words.visible = needed > level;
      words.text = `需要${needed}级解锁`;
    }
  }

  private onTapGrid(tapped: LineupGridMediator): void {
    SoundsManager.ins.playEffect('select_click');
    for (const cell of this.lineupGrids) cell.setClipShadowIndex(cell === tapped ? 1 : 0);
    if (tapped.heroVo) this.heroMediator.updateProperty(tapped.heroVo);
  }

  private onAutoUp(): void {
    const { heroVoDic, heroLineupDic } = GameDataManager.ins.selfPlayerData;
    const team = strongest(heroVoDic.values, heroLineupDic.length);
    ClientSender.reqPetAlterGrid(
      LineupGridVo.AUTOUP,
      team.map(({ heroId }, gridId) => ({ gridId, heroId })),
    );
  }

  // Dragging

  private cellOf(target: Sprite | undefined): LineupGridMediator | undefined {
    return this.lineupGrids.find(({ view }) => view === target);
  }

  private onPress({ target }: StagePointerEvent): void {
    const cell = this.cellOf(target);
    if (cell?.heroVo) this.carry(cell.heroVo, cell, cell.view.spr_Role.toStage(0, 0));
  }

  private carry(hero: HeroVo, from: LineupGridMediator | undefined, { x, y } = stage.pointer()): void {
    this.drop();
    const finger = stage.pointer();
    const figure = new Sprite();
    Object.assign(figure, { x, y, scaleX: CELL_SCALE, scaleY: CELL_SCALE, mouseEnabled: false });
    this.place(figure, LayerManager.UI_LAYER, { many: true, center: false });
    stand(hero, figure);
    from?.setAway(true);
    this.carried = { hero, from, figure, grip: { x: x - finger.x, y: y - finger.y } };
  }

  private onMove({ stageX, stageY }: StagePointerEvent): void {
    if (!this.carried) return;
    const { figure, grip } = this.carried;
    Object.assign(figure, { x: stageX + grip.x, y: stageY + grip.y });
  }

  /** Any release ends the drag, also one beside the field. */
  private onRelease({ target }: StagePointerEvent): void {
    const { carried } = this;
    this.drop();
    const cell = this.cellOf(target);
    if (!carried || !cell || cell === carried.from) return;
    const { hero, from } = carried;
    if (!from) this.acceptDragGrid(this.lineupGrids.indexOf(cell), hero);
    else if (!cell.lineupVo) tell('阵型格子暂未开放');
    else if (from.lineupVo) ClientSender.reqPetAlterGrid(LineupGridVo.CHANGE, [from.lineupVo, cell.lineupVo]);
  }

  private drop(): void {
    if (!this.carried) return;
    this.carried.from?.setAway(false);
    this.removeView(this.carried.figure);
    this.carried = undefined;
  }
}
