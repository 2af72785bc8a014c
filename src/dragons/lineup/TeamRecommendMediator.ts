import { Sprite } from '../../engine';
import { ConfigManager, type PetLineupConfig } from '../../tables';
import { ModuleManager, Screen } from '../../ui';
import { pictures, TeamRecommendViewUI } from './TeamRecommendViewUI';

const FIRST_ROW = 200000001;

/** Positions of a team's dragons in the picture, in the order of the table's columns. */
const places = [
  [353, 106],
  [429, 216],
  [260, 220],
  [86, 216],
  [148, 103],
] as const;
const TEAMS = 3;
/** Vertical distance between two teams. */
const PITCH = 330;
const DRAGON = 90;

/** Recommended lineups. A tap on a dragon opens its kind in the handbook. */
export class TeamRecommendMediator extends Screen<TeamRecommendViewUI> {
  private currentidx = 0;

  protected override assets(): readonly string[] {
    return pictures;
  }

  protected initView(): void {
    const view = this.show(new TeamRecommendViewUI());
    this.closeWith(view.btn_close);
    this.bindTabs([view.btn_level0, view.btn_level1, view.btn_level2], (index) => {
      this.currentidx = index;
      view.vs_image.selectedIndex = index;
    });
    for (let team = 0; team < TEAMS; team++)
      for (const [i, [x, y]] of places.entries()) {
        const dragon = Object.assign(new Sprite(), { x, y: y + team * PITCH, width: DRAGON, height: DRAGON });
        this.tap(view.list_dragon.addChild(dragon), this.onDragon, team * places.length + i + 1);
      }
  }

  private onDragon(column: number): void {
    const row = ConfigManager.ins.getPetLineupConfig(FIRST_ROW + this.currentidx);
    const kind = row?.[`Pet${column}` as keyof PetLineupConfig];
    if (kind) ModuleManager.ins.showScreen('HandbookMediator', Number(kind));
  }
}
