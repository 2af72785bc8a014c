/*
 * Fills the cost panel for one blueprint and answers whether the player can afford it. UpdateView
 * has to run first, because it stores the row that UpdateCanCreate checks; the player's amounts
 * are read anew on both calls.
 */
import { GameDataManager, ownedCount, type PropVo } from '../../state';
import { ConfigManager, type EquipCreateConfig, goodsIn } from '../../tables';
import { Page, showCost } from '../../ui';
import { inks } from '../../ui/parts';
import { CraftingMateriaUI } from './CraftingMateriaUI';
import { COLORS } from './forge';
import { mutationOf } from './mastery';

/** Shows the cost of the selected blueprint and checks whether the player can pay it. */
export class CraftingMateriaMediator extends Page<CraftingMateriaUI> {
  private createConfig: EquipCreateConfig | undefined;

  protected initView(): void {
    this.show(new CraftingMateriaUI());
  }

  UpdateView({ configId }: PropVo): void {
    const { view } = this;
    const { equipSmelt = 0n, gold = 0n, masteryLv } = GameDataManager.ins.selfPlayerData;
    const row = ConfigManager.ins.getEquipCreateConfig(configId);
    this.createConfig = row;
    // Without a row the panel shows zeros, but UpdateCanCreate still refuses.
    const { castingNum = 0, cost = 0, exp = 0, equip = 0 } = row ?? {};
    view.lab_RefiningNeed.text = `${equipSmelt}/${castingNum}`;
    // The owned amount is a bigint and the cost a number. Comparing them directly is exact;
    // arithmetic between them would throw.
    view.lab_RefiningNeed.color = equipSmelt < castingNum ? COLORS.short : inks.value;
    view.lab_GoldNeed.text = cost;
    view.lab_GoldNeed.color = gold < cost ? COLORS.shortCost : COLORS.cost;
    view.lab_AberVal.text = mutationOf(
      ConfigManager.ins.getEquipConfig(equip),
      ConfigManager.ins.getEquipCreateLevelConfig(Number(masteryLv)),
    );
    view.lab_MasteryGet.text = exp;
    this.UpdateCraftingMateria();
  }

  UpdateCanCreate(): boolean {
    const { equipSmelt = 0n, gold = 0n } = GameDataManager.ins.selfPlayerData;
    const row = this.createConfig;
    if (!row || equipSmelt < row.castingNum || gold < row.cost) return false;
    // Owning exactly the needed number is enough, and an empty material list passes.
    return goodsIn(row.material).every(({ id, num }) => ownedCount(id) >= num);
  }

  private UpdateCraftingMateria(): void {
    const { materia_0, materia_1, materia_2, materia_3, materia_4 } = this.view;
    const slots = [materia_0, materia_1, materia_2, materia_3, materia_4];
    const materials = this.createConfig ? goodsIn(this.createConfig.material) : [];
    showCost(slots, materials);
    // Runs after showCost, which fills the icons. Materials beyond the fifth have no slot, so
    // `name` is undefined and they are skipped here, though UpdateCanCreate still counts them.
    for (const [i, { id, num }] of materials.entries()) {
      const name = slots[i]?.lblName;
      if (name) Object.assign(name, { color: ownedCount(id) < num ? COLORS.short : COLORS.ink, stroke: 0 });
    }
  }
}
