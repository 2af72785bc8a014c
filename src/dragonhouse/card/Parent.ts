/*
 * Brings the player's own dragons and those of other players into one shape, so that a card can
 * show either without knowing its source. The numbers are copied at the call, so a dragon that
 * changes later has to be converted again.
 */
import type { PetOthersApplyInfo } from '../../net';
import type { HeroVo } from '../../state';

/** Another player's dragon: registered on the market, or applying to one of the player's dragons. */
export type Offer = PetOthersApplyInfo;

/** Traits of a parent that the offspring can inherit. */
export interface Parent {
  configId: number;
  image: number;
  /** 0 female, 1 male. */
  gender: number;
  sourceType: number;
  qualityId: number;
  hp: number;
  atk: number;
  def: number;
  spd: number;
  mating: number;
  matingLimit: number;
  features: readonly number[];
  skills: readonly number[];
}

/**
 * The mating limit is read from the table of dragon types. Without a row it is 0, and the card
 * then shows no eggs.
 */
export const ownParent = (hero: HeroVo): Parent => ({
  configId: hero.configId,
  image: hero.image,
  gender: hero.gender,
  sourceType: hero.attInfo?.sourceType ?? 0,
  qualityId: hero.qualityId,
  hp: hero.hpQuality,
  atk: hero.atkQuality,
  def: hero.defQuality,
  spd: hero.spdQuality,
  mating: hero.mating,
  matingLimit: hero.getHeroTypeConfig()?.matingLimit ?? 0,
  features: hero.featureList,
  skills: hero.skillList.map(({ skillId }) => skillId),
});

/**
 * The offer carries its own limit, so no table is needed.
 */
export const offeredParent = (offer: Offer): Parent => ({
  configId: offer.configId,
  image: offer.toImage,
  gender: offer.toGender,
  sourceType: offer.toSourceType,
  qualityId: offer.toQualityId,
  hp: offer.toHp,
  atk: offer.toAtk,
  def: offer.toDef,
  spd: offer.toSpd,
  mating: offer.toMating,
  matingLimit: offer.toMatingLimit,
  features: offer.toFeatureList,
  skills: offer.toSkillList,
});
