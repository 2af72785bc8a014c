import { type EquipVo, GameDataManager, type HeroVo } from '../../../state';
import { ChatDataManager } from '../ChatDataManager';
import { ChatItemContentVo } from '../ChatItemContentVo';

interface Attached {
  /** Shown in the input field. */
  readonly label: string;
  /** Replaces the label when the line is sent. */
  readonly link: string;
}

const { SHOW_DRAGON, SHOW_EQUIP } = ChatItemContentVo;

function attached(name: string, type: number, id: bigint, configId: number, quality: number): Attached {
  const pId = String(GameDataManager.ins.selfPlayerData.playerId);
  const link = JSON.stringify({ pId, type, tId: String(id), cId: configId, qua: quality });
  return { label: `[:${name}]`, link: `[:${link}]` };
}

export function attachedDragon(hero: HeroVo): Attached {
  hero.calQualityData();
  return attached(hero.getHeroTypeConfig()?.name ?? '', SHOW_DRAGON, hero.heroId, hero.configId, hero.qualityInd);
}

export function attachedEquipment(piece: EquipVo): Attached {
  const row = piece.getEquipConfig();
  return attached(row?.name ?? '', SHOW_EQUIP, piece.equipId, piece.configId, row?.quality ?? 0);
}

/** The dragon or item shared in the current line. A line can have one. */
export class Draft {
  private thing: Attached | undefined;

  get hasThing(): boolean {
    return this.thing !== undefined;
  }

  /** Returns the text with the label appended, or undefined if it gets too long. */
  attach(text: string, thing: Attached): string | undefined {
    if (text.length + thing.label.length > ChatDataManager.INPUT_CHAT_MAX_LIMIT) return undefined;
    this.thing = thing;
    return text + thing.label;
  }

  /** Returns the text as it is sent. */
  toSentText(text: string): string {
    const { thing } = this;
    return thing ? text.replace(thing.label, () => thing.link) : text;
  }
}
