/*
 * Shows the five places of the lineup and turns taps, drags and the automatic button into requests
 * to the server. The lineup is not changed locally: the places are redrawn from the player's data
 * once the server answers. Until then, each cell requested for a new dragon is remembered, so that
 * quick taps do not pick the same cell or dragon twice. A drag starts with a press on an occupied
 * place, moves a separate figure along with the finger, and may end in an exchange of two places.
 */
import { SoundsManager } from '../../core';
import { Sprite, type StagePointerEvent, stage } from '../../engine';
import { ClientSender, Protocol } from '../../net';
import { CollectionDataManager, GameDataManager, type HeroVo, pages } from '../../state';
import { ClientComData } from '../../tables';
import { LineupGridVo } from '../../tables/records/LineupGridVo';
import { InfoTips, LayerManager, TipsManager } from '../../ui';
import { DragonView } from '../DragonView';
import { HeroGridInfoHandler } from '../handlers';
import { addFigure, LineupGridMediator } from './LineupGridMediator';
import { CELL_SCALE, LineupViewUI } from './LineupViewUI';
import { countKind, maxInLineup, strongestLineup } from './strongestLineup';
import { TeamRecommendMediator } from './TeamRecommendMediator';

/** A dragon that is dragged from its place. */
interface Drag {
  from: LineupGridMediator;
  figure: Sprite;
  /** Offset of the figure from the finger, so that a dragon on the field does not jump when grabbed. */
  grip: { x: number; y: number };
}

const showTip = (text: string): void => TipsManager.ins.showCenterFloatMsg(text);

/** The lineup of five. Dragons are dragged between places. */
export class LineupMediator extends DragonView<LineupViewUI> {
  /**
   * The index in this array also serves as gridId in the requests and in the player's lineup, so
   * initView must list the cells in the order 0 to 4.
   */
  private lineupGrids: LineupGridMediator[] = [];
  private drag: Drag | undefined;
  /** Dragons requested for cells that the server has not confirmed yet. */
  private readonly requested = new Map<number, bigint>();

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
    // The failure is not matched to a single request, so all waiting cells and dragons become
    // available again.
    this.answer(Protocol.RESP_OPREATE_FAIL, () => this.requested.clear());
    this.showLineup();
    if (this.heroVo) this.updateProperty(this.heroVo);
    CollectionDataManager.ins.setCurrentPage(pages.MEDIATOR_TROOPS);
  }

  /**
   * The dragged figure lies on the UI layer, not inside this view, so an unfinished drag is ended
   * explicitly.
   */
  protected override closing(): void {
    this.endDrag();
  }

  updateProperty(heroVo: HeroVo): void {
    this.heroVo = heroVo;
    this.view.lblForce.text = heroVo.attInfo?.force ?? 0;
  }

  /** A tap in the list adds a dragon to the lineup, or removes it. */
  override onHeroTap(heroVo: HeroVo): void {
    const { upHeroVos } = GameDataManager.ins.selfPlayerData;
    const { heroId, lineupGrid: gridId } = heroVo;
    // A grid number of 0 or more means that the dragon already stands in the lineup. The tap then
    // takes it out, unless it is the last one.
    if (gridId >= 0) {
      if (upHeroVos.length <= 1) showTip('阵上至少有一个宠物！');
      else ClientSender.reqPetAlterGrid(LineupGridVo.REMOVE, [{ gridId, heroId }]);
      return;
    }
    // A requested dragon has no grid number until the server confirms it, so a second tap would
    // otherwise ask for another cell.
    if ([...this.requested.values()].includes(heroId)) return;
    // Takes the lowest cell that is neither occupied nor requested. With a dragon in cell 0 and a
    // request for cell 1, this gives 2. If no cell is left, the tap does nothing.
    const free = this.lineupGrids.findIndex((cell, i) => !cell.heroVo && !this.requested.has(i));
    if (free >= 0) this.acceptDragGrid(free, heroVo);
  }

  /** Requests a dragon for a place. */
  acceptDragGrid(lineupId: number, heroVo: HeroVo): void {
    SoundsManager.ins.playEffect('formation_click');
    const record = this.lineupGrids[lineupId]?.lineupVo;
    const { upHeroVos } = GameDataManager.ins.selfPlayerData;
    if (!record) showTip('阵型格子暂未开放');
    else if (record.heroId === heroVo.heroId) showTip('该宠物已在此格子上');
    else if (countKind(upHeroVos, heroVo) >= maxInLineup(heroVo)) showTip('此类型上阵已达上限！');
    else {
      // Noted together with the request, so that the next tap already skips this cell and this
      // dragon.
      this.requested.set(lineupId, heroVo.heroId);
      ClientSender.reqPetAlterGrid(LineupGridVo.ADD, [{ gridId: lineupId, heroId: heroVo.heroId }]);
    }
  }

  // Lineup

  private heroUpdateLineupHandler(changed: readonly LineupGridVo[]): void {
    // Only the cells named in the answer are released; requests for other cells keep waiting.
    for (const { gridId } of changed) this.requested.delete(gridId);
    this.showLineup();
    this.heroMediator.updateListIconSelect();
    this.guideStepDone();
  }

  private showLineup(): void {
    const { heroLineupDic } = GameDataManager.ins.selfPlayerData;
    for (const [gridId, cell] of this.lineupGrids.entries()) {
      cell.lineupVo = heroLineupDic.get(gridId);
      const hero = GameDataManager.ins.getHeroVoByHeroId(cell.lineupVo?.heroId);
      // A record that names a dragon which cannot be found leaves the cell as it is; only a
      // missing record or an empty heroId clears it.
      if (hero) cell.setUpHero(hero);
      else if (!cell.lineupVo?.heroId) cell.revokeUpHero();
    }
    this.showLocks();
  }

  private showLocks(): void {
    const { lab_grid3, lab_grid4 } = this.view;
    const levels = ClientComData.petSlotUnlockLv.split(',').map(Number);
    const { level = 0n } = GameDataManager.ins.selfPlayerData;
    // Only places 3 and 4 can show a lock. The level is a bigint and the needed level a number:
    // comparing them works, but arithmetic between them would throw. If 20 is needed, the lock
    // shows at 19n and is gone at 20n.
    for (const [words, needed = 0] of [[lab_grid3, levels[3]] as const, [lab_grid4, levels[4]] as const]) {
      words.visible = needed > level;
      words.text = `需要${needed}级解锁`;
    }
  }

  private onTapGrid(tapped: LineupGridMediator): void {
    SoundsManager.ins.playEffect('select_click');
    for (const cell of this.lineupGrids) cell.setClipShadowIndex(cell === tapped ? 1 : 0);
    // A tap on an empty place moves the highlight but keeps the dragon shown so far.
    if (tapped.heroVo) this.heroMediator.updateProperty(tapped.heroVo);
  }

  private onAutoUp(): void {
    const { heroVoDic, heroLineupDic } = GameDataManager.ins.selfPlayerData;
    // The number of lineup records is the size of the team, and the position in the team becomes
    // the gridId, so the strongest dragon goes to place 0.
    const team = strongestLineup(heroVoDic.values, heroLineupDic.length);
    ClientSender.reqPetAlterGrid(
      LineupGridVo.AUTOUP,
      team.map(({ heroId }, gridId) => ({ gridId, heroId })),
    );
  }

  // Drag and drop

  private cellOf(target: Sprite | undefined): LineupGridMediator | undefined {
    return this.lineupGrids.find(({ view }) => view === target);
  }

  private onPress({ target, stageX, stageY }: StagePointerEvent): void {
    const from = this.cellOf(target);
    if (!from?.heroVo) return;
    // A second press during a drag would otherwise leave the first figure behind and its place
    // faded.
    this.endDrag();
    const { x, y } = from.view.spr_Role.toStage(0, 0);
    const figure = new Sprite();
    // The figure does not inherit the cell's scale, so it is set here. It ignores the mouse so
    // that a release hits the place below it and not the figure.
    Object.assign(figure, { x, y, scaleX: CELL_SCALE, scaleY: CELL_SCALE, mouseEnabled: false });
    this.place(figure, LayerManager.UI_LAYER, { many: true, center: false });
    addFigure(from.heroVo, figure);
    from.setDragged(true);
    // With the figure at (472, 268) and the finger at (460, 250), the grip is (12, 18); moving the
    // finger to (300, 300) puts the figure at (312, 318).
    this.drag = { from, figure, grip: { x: x - stageX, y: y - stageY } };
  }

  private onMove({ stageX, stageY }: StagePointerEvent): void {
    if (!this.drag) return;
    const { figure, grip } = this.drag;
    Object.assign(figure, { x: stageX + grip.x, y: stageY + grip.y });
  }

  /** Any release ends the drag, also one outside the field. */
  private onRelease({ target }: StagePointerEvent): void {
    // Read before endDrag, which clears the drag.
    const from = this.drag?.from;
    const cell = this.cellOf(target);
    this.endDrag();
    if (!from?.lineupVo || !cell || cell === from) return;
    // Both records are sent, whether or not the target place holds a dragon.
    if (cell.lineupVo) ClientSender.reqPetAlterGrid(LineupGridVo.CHANGE, [from.lineupVo, cell.lineupVo]);
    else showTip('阵型格子暂未开放');
  }

  /**
   * Does nothing without a drag, so press, release and closing can all call it freely.
   */
  private endDrag(): void {
    if (!this.drag) return;
    this.drag.from.setDragged(false);
    this.removeView(this.drag.figure);
    this.drag = undefined;
  }
}
