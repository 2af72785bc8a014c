import { BattleType } from '../../core';
import type { FighterPetInfo as Message } from '../../net/messages';
import { BaseRoleVo } from '../../state';
import { ConfigManager } from '../../tables';

const BODY = 5;

/** A dragon, monster or beast in a fight log. */
export class FighterPetInfo extends BaseRoleVo {
  petId = 0n;
  /** The row of the dragon, or of the enemy in fights against the game. */
  configId = 0;
  suitId = 0;
  maxHp = 0;
  image = 0;
  sourceType = 0;
  /** The bone point for the effect of plain attacks. */
  atkPosType = BODY;

  /** `hp` is the value that is currently shown. */
  constructor(pet: Message, lineupGrid: number, isEnemy: boolean) {
    super();
    this.parseBaseData(pet);
    this.lineupGrid = lineupGrid;
    this.isEnemy = isEnemy;
  }

  /** Sets model and position from the table row; without a row the default model stays. */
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
