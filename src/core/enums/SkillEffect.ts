/**
 * What skills do, and what buffs stand on a fighter. 1 to 13 raise the dragon attribute of the same number, 51 to 63
 * lower the one numbered 50 less; percentages count in ten-thousandths.
 */
export enum SkillEffect {
  /** Attack up. */
  TYPE1 = 1,
  /** Critical chance up. */
  TYPE2 = 2,
  /** Critical damage up. */
  TYPE3 = 3,
  /** Hit points up. */
  TYPE4 = 4,
  /** Healing up. */
  TYPE5 = 5,
  /** Resistance to effects up. */
  TYPE6 = 6,
  /** Defence up. */
  TYPE7 = 7,
  /** Damage reduction up. */
  TYPE8 = 8,
  /** Tenacity up. */
  TYPE9 = 9,
  /** Speed up. */
  TYPE10 = 10,
  /** Landing of effects up. */
  TYPE11 = 11,
  /** Dodge up. */
  TYPE12 = 12,
  /** Bonus against a restrained element up. */
  TYPE13 = 13,
  /** Damage from the caster's attack plus a fixed amount. */
  TYPE14 = 14,
  /** Damage from the caster's defence. */
  TYPE15 = 15,
  /** Damage from the caster's speed. */
  TYPE16 = 16,
  /** Damage from the caster's hit points. */
  TYPE17 = 17,
  /** Bleed: a share of the caster's attack in each round. */
  TYPE18 = 18,
  /** Poison: a share of the bearer's hit points in each round. */
  TYPE19 = 19,
  /** Life steal. */
  TYPE20 = 20,
  /** Healing from attack before each turn of the bearer. */
  TYPE21 = 21,
  /** Healing from hit points before each turn of the bearer. */
  TYPE22 = 22,
  /** Forget: normal attacks only. */
  TYPE23 = 23,
  /** Confusion: skills hit anybody on either side. */
  TYPE24 = 24,
  /** Stun: no turn. */
  TYPE25 = 25,
  /** Taunt: enemies must attack the bearer. */
  TYPE26 = 26,
  /** Takes the enemy's good effects away and gives energy for each. */
  TYPE27 = 27,
  /** Takes the own side's bad effects away and gives energy for each. */
  TYPE28 = 28,
  /** Shield: spent before hit points are. */
  TYPE29 = 29,
  /** Brings a fallen dragon back. */
  TYPE30 = 30,
  /** Reflects the damage of skills on the caster. */
  TYPE31 = 31,
  /** Direct damage taken up. */
  TYPE32 = 32,
  /** Immune to forget, confusion and stun. */
  TYPE33 = 33,
  /** This attack ignores percentage defence. */
  TYPE34 = 34,
  /** One more turn. */
  TYPE35 = 35,
  /** The next attack grows with the hit points that the enemy has lost. */
  TYPE36 = 36,
  /** Retired: damage that moves on when its target is dead. */
  TYPE37 = 37,
  /** Spends all energy; the attack grows with it. */
  TYPE38 = 38,
  /** Damage shared out among all enemies. */
  TYPE39 = 39,
  /** Defence grows with the hit points lost. */
  TYPE40 = 40,
  /** The next damage taken is reduced. */
  TYPE41 = 41,
  /** Disguise: no single attack can choose the bearer. */
  TYPE42 = 42,
  /** The next attack grows with the lead in speed over the enemy. */
  TYPE43 = 43,
  /** Retired: bleeds always stand side by side. */
  TYPE44 = 44,
  /** Deals what all bleeds on the target have left, at once. */
  TYPE45 = 45,
  /** Retired: a share of the target's hit points. */
  TYPE46 = 46,
  /** Heals when damaged. */
  TYPE47 = 47,
  /** Heals when an enemy is killed. */
  TYPE48 = 48,
  /** Damages all enemies when the shield breaks. */
  TYPE49 = 49,
  /** Damage taken under reduced healing up. */
  TYPE50 = 50,
  /** Attack down. */
  TYPE51 = 51,
  /** Critical chance down. */
  TYPE52 = 52,
  /** Critical damage down. */
  TYPE53 = 53,
  /** Hit points down. */
  TYPE54 = 54,
  /** Healing down. */
  TYPE55 = 55,
  /** Resistance to effects down. */
  TYPE56 = 56,
  /** Defence down. */
  TYPE57 = 57,
  /** Damage reduction down. */
  TYPE58 = 58,
  /** Tenacity down. */
  TYPE59 = 59,
  /** Speed down. */
  TYPE60 = 60,
  /** Landing of effects down. */
  TYPE61 = 61,
  /** Dodge down. */
  TYPE62 = 62,
  /** Bonus against a restrained element down. */
  TYPE63 = 63,
  /** Healing from attack at once. */
  TYPE64 = 64,
  /** Healing from hit points at once. */
  TYPE65 = 65,
  /** A dodge; never a buff. */
  TYPE66 = 66,
  /** An effect was resisted; never a buff. */
  TYPE67 = 67,
  /** Self-harm after the attack. */
  TYPE68 = 68,
}
