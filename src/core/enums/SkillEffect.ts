/**
 * Effects of skills and buffs. 1 to 13 raise the dragon attribute with the same number; 51 to 63 lower the attribute
 * with that number minus 50. Percentages are in ten-thousandths.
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
  /** Bleed: damage per round, as a share of the caster's attack. */
  TYPE18 = 18,
  /** Poison: damage per round, as a share of the target's hit points. */
  TYPE19 = 19,
  /** Life steal. */
  TYPE20 = 20,
  /** Healing before each turn, based on attack. */
  TYPE21 = 21,
  /** Healing before each turn, based on hit points. */
  TYPE22 = 22,
  /** Forget: only normal attacks. */
  TYPE23 = 23,
  /** Confusion: skills hit random fighters of both sides. */
  TYPE24 = 24,
  /** Stun: skips turns. */
  TYPE25 = 25,
  /** Taunt: enemies must attack this fighter. */
  TYPE26 = 26,
  /** Removes the enemy's good effects and gives energy for each. */
  TYPE27 = 27,
  /** Removes bad effects of the own side and gives energy for each. */
  TYPE28 = 28,
  /** Shield: absorbs damage before hit points are lost. */
  TYPE29 = 29,
  /** Revives a dead dragon. */
  TYPE30 = 30,
  /** Reflects skill damage to the caster. */
  TYPE31 = 31,
  /** Direct damage taken up. */
  TYPE32 = 32,
  /** Immune to forget, confusion and stun. */
  TYPE33 = 33,
  /** This attack ignores percentage defence. */
  TYPE34 = 34,
  /** An additional turn. */
  TYPE35 = 35,
  /** The next attack is stronger the more hit points the enemy has lost. */
  TYPE36 = 36,
  /** Retired: damage that passes to another target if its target is dead. */
  TYPE37 = 37,
  /** Uses all energy for a stronger attack. */
  TYPE38 = 38,
  /** Damage divided among all enemies. */
  TYPE39 = 39,
  /** Defence increases with lost hit points. */
  TYPE40 = 40,
  /** The next damage taken is reduced. */
  TYPE41 = 41,
  /** Disguise: can't be chosen by single-target attacks. */
  TYPE42 = 42,
  /** The next attack is stronger the faster the attacker is than the enemy. */
  TYPE43 = 43,
  /** Retired: bleeds always stack. */
  TYPE44 = 44,
  /** Applies the remaining damage of all bleeds on the target at once. */
  TYPE45 = 45,
  /** Retired: a share of the target's hit points. */
  TYPE46 = 46,
  /** Heals when damaged. */
  TYPE47 = 47,
  /** Heals when an enemy is killed. */
  TYPE48 = 48,
  /** Damages all enemies when the shield is used up. */
  TYPE49 = 49,
  /** Increased damage taken while healing is reduced. */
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
  /** Immediate healing, based on attack. */
  TYPE64 = 64,
  /** Immediate healing, based on hit points. */
  TYPE65 = 65,
  /** A dodge; never a buff. */
  TYPE66 = 66,
  /** An effect was resisted; never a buff. */
  TYPE67 = 67,
  /** Self-harm after the attack. */
  TYPE68 = 68,
}
