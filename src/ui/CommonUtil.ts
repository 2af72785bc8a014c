import { consoleLog, EventManager, fire, GameConfig, isOriginAttrRestraint, RoleAttributeType } from '../core';
import { loader, type Resource, type Texture } from '../engine';
import { GameDataManager } from '../state';
import { ConfigManager, drawIndex, weightedOf } from '../tables';
import { floatGains, gainsOf } from './gains';
import { loopLookChild } from './lookChild';
import { TipsManager } from './TipsManager';

const SPECIAL_CHARACTERS = '[!$^&*+=|{}\';",<>/?~！#￥%…—【】‘；：”“。，、？]';

/** Glyphs of the attribute grades 0 to 7: D, C, B, A, S, SS, SSS, EX. */
const GRADE_GLYPHS = 'dcbaszxe';

const coinIcons: Partial<Record<number, string>> = {
  [RoleAttributeType.GOLD]: 'comp/icon_beike.png',
  105: GameConfig.ICON_EQUIP_SMELT_COIN_URL,
  106: GameConfig.ICON_ARENA_COIN_URL,
  107: GameConfig.SMALL_ICON_CLAN_COIN_URL,
  108: GameConfig.ICON_EXPEDITION_COIN_URL,
  109: GameConfig.ICON_DRAGON_FRIENDSHIP_COIN_URL,
  [RoleAttributeType.GEMS]: 'comp/icon_zhenszhu.png',
};

/** Helpers shared by many features. */
export class CommonUtil {
  /** All resources that the preload scene has loaded. */
  static resArray: readonly Resource[] = [];

  static readonly consoleLog = consoleLog;
  static readonly loopLookChild = loopLookChild;
  static readonly isOriginAttrRestraint = isOriginAttrRestraint;

  /** Masks the first occurrence of each blocked word. */
  static checkBlockWord(text: string): string {
    let masked = text;
    for (const word of ConfigManager.ins.blockWords) masked = masked.replace(word, '***');
    return masked;
  }

  /** Whether a name contains a forbidden character. Shows a message if it does. */
  static checkSpecialCharacter(text: string): boolean {
    const found = [...SPECIAL_CHARACTERS].some((character) => text.includes(character));
    if (found) TipsManager.ins.showCenterFloatMsg('包含非法字符(若为名称则只含中英文及数字)');
    return found;
  }

  static quaTovalue(quality: number): string | undefined {
    return GRADE_GLYPHS[quality];
  }

  /** Frame index for a dragon's quality id. Each grade has three frames; two of its four ids share one. */
  static quaIdToNum(id: number): number | undefined {
    if (id < 10001) return 4;
    if (id > 10029) return undefined;
    if (id === 10001) return 1;
    const place = id - 10002;
    return 3 + Math.floor(place / 4) * 3 + ([0, 1, 1, 2][place % 4] ?? 0);
  }

  static getCointIconByType(type: number): string | undefined {
    return coinIcons[type];
  }

  /** Draws one entry of "id,weight;…". Weights are in ten-thousandths; the remainder draws 0. */
  static calWeightImage(entries: string): number {
    const images = weightedOf(entries);
    return Number(images[drawIndex(images, 10_000)]?.key ?? 0);
  }

  /** Scale that fits a dragon into a box. Figures are drawn for a box of 220 × 158. */
  static getHeroScale(width: number, height: number): number {
    return Math.abs(width - 220) > Math.abs(height - 158) ? height / 158 : width / 220;
  }

  /** Removes a picture, or an atlas with its frames, from the cache. Controls that show it keep it. */
  static disposeTexture(url: string): void {
    for (const frame of loader.atlasFrames(url) ?? []) loader.drop(frame);
    loader.dropAtlas(url);
    loader.drop(url);
  }

  /** Frees the graphics memory of preloaded pictures. They are uploaded again when drawn. */
  static disposeMemery(): void {
    for (const { url } of CommonUtil.resArray) CommonUtil.disposeMemeryByUrl(url);
  }

  static disposeMemeryByUrl(url: string): void {
    const frames = loader.atlasFrames(url);
    if (!frames) {
      unload(url);
      return;
    }
    for (const frame of frames) unload(frame);
    loader.dropAtlas(url);
  }

  /** Shows a floating line for each item of a reward. */
  static showGoodsTips(goods: readonly { id: number; num: number | bigint }[] | undefined): void {
    floatGains(gainsOf(goods ?? [], { before: '你获得了:', names: { [RoleAttributeType.EXP_HERO]: '经验' } }), 22);
  }

  /** Selects a bottom tab and queues the modules that its screen opens next. */
  static jumpToMainModule(modules: string): void {
    const [main, ...parts] = modules.split(',');
    const state = GameDataManager.ins;
    state.jumpSubModuleConfigs = parts.flatMap((id) => ConfigManager.ins.getModuleConfig(id) ?? []);
    if (parts.length > 0) state.jumpSubModuleConfigsInd = 0;
    fire(EventManager.BOTTOM_BTN_SELECT, Number(main));
  }
}

function unload(url: string): void {
  const resource = loader.cached<Partial<Texture>>(url);
  resource?.unload?.();
}
