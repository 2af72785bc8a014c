import { consoleLog, SoundsManager } from '../../core';
import { ClientSender, type GridInfo, type Message, Protocol } from '../../net';
import { pages } from '../../state';
import { ConfigManager, type RoleSkillConfig } from '../../tables';
import { Screen, TipsManager } from '../../ui';
import { buttonSkins } from '../../ui/parts';
import { type selectSkillItem, UpFightSkillUI } from './UpFightSkillUI';
import type { UpSkillIcon } from './UpSkillIcon';

enum Fights {
  PVE = 1,
  PVP = 2,
}

/** The panel with the details slides in from below the stage. */
const DETAIL = { shown: 1062, hidden: 1420, ms: 500 } as const;

interface Place {
  readonly fights: Fights;
  readonly icon: UpSkillIcon;
  /** As the server holds it; a closed place has none. */
  grid?: GridInfo;
}

const skillOf = ({ grid }: Place): RoleSkillConfig | undefined =>
  grid && ConfigManager.ins.getRoleSkillConfig(grid.skillId);

/** Chooses the talents that go into fights, apart for those against players and against the wild. */
export class UpFightSkillMediator extends Screen<UpFightSkillUI> {
  protected override readonly page = pages.MEDIATOR_SET_SKILL;
  private places: readonly Place[] = [];
  /** The place that the details tell of. */
  private described: Place | undefined;

  constructor(private readonly learned: readonly RoleSkillConfig[]) {
    super();
  }

  protected initView(): void {
    const view = this.show(new UpFightSkillUI());
    const { pve_0, pve_1, pve_2, pve_3, pvp_0, pvp_1, pvp_2, pvp_3 } = view;
    this.places = [
      ...[pve_0, pve_1, pve_2, pve_3].map((icon) => ({ icon, fights: Fights.PVE })),
      ...[pvp_0, pvp_1, pvp_2, pvp_3].map((icon) => ({ icon, fights: Fights.PVP })),
    ];
    for (const place of this.places) {
      this.updateGrid(place);
      this.tap(place.icon.img_icon_bg1, () => this.onGridClick(place));
      this.tap(place.icon.btn_DownSkill, () => this.onDownSkill(place));
    }
    this.tapWithSound(view.btn_UpClose, 'close_click', this.Close);
    this.tapWithSound(view.btn_ClseUpSkill, 'close_click', this.CloseUpSkill);
    this.answer(Protocol.RESP_FIGHT_SKILL_LIST, this.onWebSocketResFightSkillList);
    this.answer(Protocol.RESP_ALTER_GRID_SKILL, this.onWebSocketResAlterGridSkill);
    ClientSender.reqFightSkillList();
  }

  private Close(): void {
    this.dispose();
    this.guideStepDone();
  }

  private CloseUpSkill(): void {
    this.view.spr_UpSkill.visible = false;
  }

  private of(fights: Fights): Place[] {
    return this.places.filter((place) => place.fights === fights);
  }

  private updateGrid(place: Place): void {
    place.icon.updateIcon(skillOf(place), place.grid !== undefined, place.fights === Fights.PVP);
  }

  private onWebSocketResFightSkillList({
    pveGridList,
    pvpGridList,
  }: Message<typeof Protocol.RESP_FIGHT_SKILL_LIST>): void {
    for (const [fights, grids] of [
      [Fights.PVE, pveGridList],
      [Fights.PVP, pvpGridList],
    ] as const) {
      for (const [i, place] of this.of(fights).entries()) {
        const grid = grids[i];
        if (grid) place.grid = grid;
        this.updateGrid(place);
      }
    }
  }

  private onWebSocketResAlterGridSkill({ type, grid }: Message<typeof Protocol.RESP_ALTER_GRID_SKILL>): void {
    const place = this.of(type).find((one) => one.grid?.gridId === grid?.gridId);
    if (!grid || !place) {
      consoleLog('技能上阵信息错误', type, true);
      return;
    }
    place.grid = grid;
    this.updateGrid(place);
    if (skillOf(place)) this.describe(place);
    else if (place === this.described) this.write('', '');
  }

  private onGridClick(place: Place): void {
    this.highlight(undefined);
    if (!place.grid) TipsManager.ins.showCenterFloatMsg('该技能格未开放');
    else if (skillOf(place)) {
      this.describe(place);
      this.highlight(place);
      this.slide(DETAIL.shown);
    } else if (!place.grid.skillId) this.updateCanUpSkillsView(place);
  }

  // The details of a place

  private describe(place: Place): void {
    const skill = skillOf(place);
    if (!skill) return;
    this.described = place;
    this.write(skill.skillName, skill.skillDescription);
    this.view.imge_icon.skin = `res/outside/icons/skills/${skill.skillIcon}.png`;
  }

  private write(name: string, description: string): void {
    this.view.lab_DetailName.text = name;
    this.view.lab_DetailDesc.text = description;
  }

  private highlight(place: Place | undefined): void {
    for (const one of this.places) one.icon.img_icon_bg.visible = one === place;
  }

  private slide(y: number): void {
    this.move(this.view.spr_Detail, { y }, DETAIL.ms, { ease: 'expoOut' });
  }

  // What can be put into a place

  private updateCanUpSkillsView(place: Place): void {
    const { view, learned } = this;
    const used = this.of(place.fights).map(({ grid }) => grid?.skillId);
    const draw = (row: selectSkillItem, skill: RoleSkillConfig) => {
      const isUsed = used.includes(skill.sid);
      row.img_Icon.skin = `res/outside/icons/skills/${skill.skillIcon}.png`;
      row.lab_Name.text = skill.skillName;
      row.lab_desc.text = skill.skillDescription;
      row.btn_Select.label = isUsed ? '已上阵' : '上阵';
      row.btn_Select.skin = isUsed ? buttonSkins.off : buttonSkins.jade;
    };
    this.slide(DETAIL.hidden);
    this.fill(
      view.list_Skills,
      learned,
      draw,
      (skill, hit, row) => hit === row.btn_Select && this.onUpSkill(place, skill),
    );
    view.lab_tip.visible = learned.length === 0;
    view.spr_UpSkill.visible = true;
  }

  private onUpSkill(place: Place, skill: RoleSkillConfig): void {
    SoundsManager.ins.playEffect('add_click');
    this.CloseUpSkill();
    this.highlight(place);
    this.write('', '');
    this.view.imge_icon.skin = `res/outside/icons/skills/${skill.skillIcon}.png`;
    this.slide(DETAIL.shown);
    this.alter(place, skill.sid);
  }

  private onDownSkill(place: Place): void {
    this.highlight(undefined);
    this.slide(DETAIL.hidden);
    this.alter(place, 0);
  }

  /** The place shows what the server answers; refused, it stays as it was. */
  private alter({ fights, grid }: Place, skillId: number): void {
    if (grid) ClientSender.reqAlterGridSkill(fights, { gridId: grid.gridId, skillId });
  }
}
