import { BattleType } from '../../core';
import type { FighterPetInfo as Message } from '../../net/messages';
import { BaseRoleVo } from '../../state';
import { ConfigManager } from '../../tables';

const BODY = 5;

/** A dragon, monster or beast in a fight log. */
export class FighterPetInfo extends BaseRoleVo {
  petId = 0n;
  /** A dragon's row, or an enemy's in a fight against the game. */
  configId = 0;
  suitId = 0;
  maxHp = 0;
  image = 0;
  sourceType = 0;
  /** The bone point at which its plain attack shows. */
  atkPosType = BODY;

  /** `hp` always tells the hit points that were shown last. */
  constructor(pet: Message, lineupGrid: number, isEnemy: boolean) {
    super();
    this.parseBaseData(pet);
    this.lineupGrid = lineupGrid;
    this.isEnemy = isEnemy;
  }

  /** Takes the looks from its row and stands on its cell; without a row it keeps the default model. */
  override initBaseData(isPvp = false, battleType: BattleType = BattleType.PVE_BOSS): void {
    this.roleId = String(this.petId);
    const tables = ConfigManager.ins;
    const isMonster = this.isEnemy && !isPvp;
    const row = isMonster ? tables.getEnemyPropertyConfig(this.configId) : tables.getHeroTypeConfig(this.configId);
    if (row) {
      this.modelId = `${row.modelId}${this.image}`;
      this.scale = row.modelSize / 10000;
      this.rootScale = row.scale / 10000;
      this.name = row.name;
      this.atkPosType = row.atkPosType;
    }
    this.initRowColPos(battleType);
  }
}
