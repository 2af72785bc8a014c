import { BattleReportDataType, GameConfig, SkillEffect, SoundsManager } from '../../core';
import { guarded, type Point, timers } from '../../engine';
import { ClientComData } from '../../tables';
import { LayerManager, TipsManager } from '../../ui';
import { RoleSpineAinName } from '../../ui/roles';
import type { BaseRole } from '../display';
import { FighterPetInfo } from '../log/FighterPetInfo';
import type { AtkInfo, SpriteInfo } from '../log/rounds';
import { rowOf } from './FightField';
import { atSpeed, type FightScene } from './FightScene';
import { Hit } from './Hit';
import { fall, flinch, motion, run, stand } from './poses';
import { pause, Sequence, type Steps } from './Sequence';
import { type SkillShow, skillShow } from './skillShow';

const { TYPE18: BLEED, TYPE19: POISON, TYPE24: CONFUSION } = SkillEffect;

/** Skill ids for no action and for a plain attack. */
const NOTHING = 0;
const PLAIN_ATTACK = 1;
const BODY = 5;

const MOVE_TIME = GameConfig.BATTLE_ATT_TIME * 1000;
/** Milliseconds from the start of a plain attack to its hits. */
const HIT_DELAY = 500;
/** Milliseconds that a fighter pauses after an attack from its own position. */
const RECOVERY = 500;
const HIT_INTERVAL = 50;
const DAMAGE_INTERVAL = 200;
/** The distance from the target; giant beasts need more. */
const ATTACK_DISTANCE = 200;
const BEAST_ATTACK_DISTANCE = 360;
/** The highest position of a giant beast whose head is still on the stage. */
const BEAST_MIN_Y = 560;
/** The position for attacks on several targets. */
const MIDDLE: Point = { x: GameConfig.STAGE_WIDTH / 2, y: GameConfig.STAGE_HEIGHT / 2 };

/** Plays one action of a log: damage over time, the run to the target, the attack with its hits, and the way back. */
export class FightAction {
  private readonly attacker: BaseRole | undefined;
  /** The affected fighters, the acting one first. */
  private readonly partakeRoles: readonly BaseRole[];
  private readonly targets: readonly BaseRole[];
  private readonly sequence: Sequence;
  /** Hits that are not shown yet. */
  private hits: Hit[] = [];

  /** `done` is called once, when all hits have been shown. */
  constructor(
    private readonly scene: FightScene,
    private readonly info: AtkInfo,
    done: () => void,
  ) {
    const { atk, friendList, enemyList } = info;
    const affected = [...friendList, ...enemyList].flatMap(({ fighterId }) => scene.field.role(fighterId) ?? []);
    this.attacker = atk && scene.field.role(atk.fighterId);
    this.targets = [...new Set(affected)].filter((role) => role !== this.attacker);
    this.partakeRoles = this.attacker && !this.attacker.isPlayer ? [this.attacker, ...this.targets] : this.targets;
    this.sequence = new Sequence(this.play(), () => {
      this.applyRemainingHits();
      done();
    });
  }

  start(): void {
    this.sequence.run();
  }

  cancel(): void {
    this.sequence.cancel();
    this.hits = [];
    timers.stopOwner(this);
  }

  private *play(): Steps {
    const { attacker, scene, info } = this;
    const { atk } = info;
    if (!atk) return;
    scene.board.turn(String(atk.fighterId));
    if (!attacker) return;
    attacker.updateEnergyView(atk.mp);
    const isFallen = this.applyDamageOverTime(attacker, atk);
    if (isFallen || atk.skillId === NOTHING || this.partakeRoles.length === 0) return;
    yield* this.approach(attacker, atk);
    if (atk.skillId === PLAIN_ATTACK) yield* this.attack(attacker);
    else yield* this.cast(attacker, skillShow(atk.skillId, scene.data.isPlayer(atk.fighterId)));
    yield* this.goBack(attacker);
    stand(attacker);
  }

  /** Bleeding and poison apply first. A fighter that dies from them doesn't act. */
  private applyDamageOverTime(attacker: BaseRole, { buffList, hp, fighterId }: SpriteInfo): boolean {
    const { scene } = this;
    const isFallen = hp <= 0 && this.targets.length === 0;
    const wounds = buffList.filter(({ type }) => type === BLEED || type === POISON);
    for (const wound of wounds) {
      const { value } = wound;
      scene.later(buffList.indexOf(wound) * DAMAGE_INTERVAL, () => {
        if (attacker.baseRoleVo) attacker.showFloatFont(`-${value}`, true);
      });
      scene.board.update(attacker, scene.data.tick(String(fighterId), value, !isFallen));
      const atkName = attacker.baseRoleVo?.name;
      scene.board.report(BattleReportDataType.BUFF, { atkName, hurt: value, buffInfos: [wound] });
    }
    if (wounds.length === 0) return false;
    if (isFallen) fall(attacker);
    else flinch(attacker);
    return isFallen;
  }

  private *approach(attacker: BaseRole, { skillId, buffList }: SpriteInfo): Steps {
    const [target, ...others] = this.targets;
    if (!target && skillId !== PLAIN_ATTACK) return;
    const single = others.length === 0 ? target : undefined;
    if (single) this.scene.field.enterRow(attacker, rowOf(single));
    const isConfused = buffList.some(({ type }) => type === CONFUSION);
    const goal = isConfused ? attacker.baseRoleVo?.posPoint : this.positionBefore(single);
    yield run(attacker, goal ?? MIDDLE, atSpeed(MOVE_TIME));
  }

  private positionBefore(target: BaseRole | undefined): Point | undefined {
    if (!target?.baseRoleVo) return undefined;
    const { isEnemy, posPoint } = target.baseRoleVo;
    const { isBeast } = this.scene.data;
    const distance = isBeast ? BEAST_ATTACK_DISTANCE : ATTACK_DISTANCE;
    const y = isBeast && !isEnemy ? Math.max(posPoint.y, BEAST_MIN_Y) : posPoint.y;
    return { x: posPoint.x + (isEnemy ? -distance : distance), y };
  }

  private *attack(attacker: BaseRole): Steps {
    const { commonAttack, commonAttackModleTime } = ClientComData;
    const value = attacker.baseRoleVo;
    const bone = value instanceof FighterPetInfo ? value.atkPosType : BODY;
    SoundsManager.ins.playEffect('fit');
    this.scene.showEffectLater(attacker, { modelId: commonAttack, bone, delay: commonAttackModleTime }, 0.3);
    this.hitAfter(HIT_DELAY, attacker);
    yield motion(attacker, RoleSpineAinName.ATTACK);
  }

  private *cast(attacker: BaseRole, skill: SkillShow): Steps {
    const { x, y } = attacker.getBonePoint(skill.cast.bone);
    const point = attacker.toStage(x, y);
    TipsManager.ins.showBigger(skill.name, 30, '#00ff00', LayerManager.ins.tipLayer, point.x, point.y);
    if (skill.sound) SoundsManager.ins.playEffect(`skill/${skill.sound}`);
    this.scene.showEffectLater(attacker, skill.cast);
    this.hitAfter(skill.hit.delay, attacker, skill);
    yield motion(attacker, skill.action);
  }

  /** Plays the hits at short intervals. Those that the action doesn't wait for are applied at its end. */
  private hitAfter(ms: number, attacker: BaseRole, skill?: SkillShow): void {
    this.hits = this.partakeRoles.map((role) => new Hit(this.scene, this.info, attacker, role, skill));
    this.hits.forEach((_, i) => {
      timers.once(atSpeed(ms) + i * HIT_INTERVAL, this, this.applyNextHit, [], { apart: true });
    });
  }

  private applyNextHit(): void {
    const hit = this.hits.shift();
    hit?.apply();
    if (hit?.target === this.attacker && this.info.atk && this.info.atk.hp <= 0) this.sequence.end();
  }

  /** Applies all remaining hits, because the next action builds on them. */
  private applyRemainingHits(): void {
    timers.stopOwner(this);
    for (const hit of this.hits.splice(0)) guarded(hit.apply, hit);
  }

  private *goBack(attacker: BaseRole): Steps {
    const { posPoint } = attacker.baseRoleVo ?? {};
    this.scene.field.enterRow(attacker);
    if (!posPoint || posPoint.x === attacker.x) yield pause(atSpeed(RECOVERY));
    else yield run(attacker, posPoint, atSpeed(MOVE_TIME / 2));
  }
}
