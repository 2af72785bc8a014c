import { layout } from '../../engine';
import type { RoleSkillConfig } from '../../tables';
import { iconOf } from '../../ui';
import { image, label, titleStyle } from '../../ui/parts';

const CENTRE = { x: 50, y: 50, anchorX: 0.5, anchorY: 0.5 } as const;

/** Pictures of a slot: before and after its talent is learned, and the ring of the selected slot. */
export interface Frames {
  readonly plain: string;
  readonly learned: string;
  readonly ring: string;
  /** Width of the icon. */
  readonly icon: number;
  /** Vertical offset of the level from the middle. */
  readonly level: number;
}

/** A slot of the talent tree. */
export class skillIcon extends layout({
  type: 'View',
  props: { width: 100, height: 100 },
  child: [
    image('img_Selected', { ...CENTRE, visible: false }),
    image('img_Bg', CENTRE),
    image('img_Skill', CENTRE),
    label('lab_Level', { width: 100, align: 'center', ...titleStyle(21), font: 'digits', bold: true }),
  ],
}) {
  skillInfo: RoleSkillConfig | undefined;

  setFrames({ plain, learned, ring, icon, level }: Frames, isStudied: boolean): void {
    this.img_Selected.skin = ring;
    this.img_Bg.skin = isStudied ? learned : plain;
    this.img_Skill.width = icon;
    this.img_Skill.height = icon;
    this.lab_Level.y = 50 + level;
  }

  updateIcon(row: RoleSkillConfig, isStudied = true): void {
    const { skillIcon: icon, skillLevel, skillLevelLimit } = row;
    this.skillInfo = row;
    this.img_Skill.skin = iconOf.talent(`${icon}${isStudied ? '' : '_gray'}`);
    this.lab_Level.text = `${isStudied ? skillLevel : 0}/${skillLevelLimit}`;
    this.lab_Level.color = isStudied ? (skillLevel >= skillLevelLimit ? '#ffe27a' : '#fffaea') : '#cdbfcf';
  }
}
