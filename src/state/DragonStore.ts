import { GameConfig } from '../core/GameConfig';
import type { DictionaryKey } from '../engine/platform/dictionary';
import type { PetInfo, ResPetUpdateAtt } from '../net/messages';
import { BagStore } from './BagStore';
import { PlayerData } from './PlayerData';
import { AttAllInfo } from './values/AttAllInfo';
import { EquipVo } from './values/EquipVo';
import { HeroVo } from './values/HeroVo';

/** The player's record, including their dragons. */
export class DragonStore extends BagStore {
  selfPlayerData = new PlayerData();

  /** Creates a dragon from a message without storing it. It may belong to another player. */
  parseHeroVo(petInfo: PetInfo): HeroVo {
    const { petId, nextApplyTime, attInfo, skillList, equipList, ...alike } = petInfo;
    const hero = new HeroVo().parseBaseData(alike);
    hero.heroId = petId;
    hero.nextReqTime = nextApplyTime;
    if (attInfo) hero.setAttInfo(attInfo);
    else hero.attInfo = new AttAllInfo();
    hero.setSkillVos(skillList);
    hero.equipList = equipList.map((equip) => new EquipVo().parseBaseData(equip));
    return hero;
  }

  /** Stores a dragon of the player. It replaces an existing one with the same id, also in the lineup. */
  addHeroVoAttr(petInfo: PetInfo): HeroVo {
    const { heroVoDic, upHeroVos } = this.selfPlayerData;
    const hero = this.parseHeroVo(petInfo);
    const before = heroVoDic.get(hero.heroId);
    if (before) hero.copyClientState(before);
    this.selfPlayerData.upHeroVos = upHeroVos.map((up) => (up === before ? hero : up));
    heroVoDic.set(hero.heroId, hero);
    if (GameConfig.isResLoaded) hero.initBaseData();
    return hero;
  }

  getHeroVoByHeroId(heroId: DictionaryKey | undefined): HeroVo | undefined {
    return this.selfPlayerData.heroVoDic.get(heroId);
  }

  /** Fills in the table data of the player's figure and all dragons, once the tables are loaded. */
  initHerosBaseData(): void {
    this.selfPlayerData.initPlayerRoleVo();
    for (const hero of this.selfPlayerData.heroVoDic.values) hero.initBaseData();
  }

  onWebSocketPetUpdateAtt({ attInfoList }: ResPetUpdateAtt): void {
    for (const { petId, attInfo } of attInfoList) if (attInfo) this.getHeroVoByHeroId(petId)?.setAttInfo(attInfo);
  }

  heroIsUpLineup(id: string): boolean {
    return this.selfPlayerData.upHeroVos.some(({ heroId }) => String(heroId) === id);
  }
}
