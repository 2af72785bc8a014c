import { GameConfig } from '../../core';
import { Image, SkeletonFile, type Sprite } from '../../engine';
import { ClientComData, ConfigManager } from '../../tables';
import { loadModel, roleModels } from './models';
import { RoleSpineAinName } from './RoleSpineAinName';
import { ShownModel } from './ShownModel';

/** Smaller ids are the player's own figure, by gender. */
const FIRST_TABLE_ID = 10000;
const PLAIN_LOOK = 11;
const SHADOW = 'common/img_shadow.png';

const isBoss = (id: number): boolean => String(id).startsWith('500');

/** Shows a figure in a container: the player by gender, a dragon by kind and look, or an enemy. */
export class UIRole extends ShownModel {
  modelId = '';

  constructor(
    private readonly configId: number,
    private readonly isEnemy = false,
    private image = PLAIN_LOOK,
  ) {
    super(RoleSpineAinName.STAND);
  }

  /** Starts loading the figure before it is shown. */
  prepare(): this {
    loadModel(new SkeletonFile(), roleModels(this.chooseModel()), () => {});
    return this;
  }

  /** Adds the figure on top of the container's children. A negative `sx` mirrors it. */
  addParent(
    parent: Sprite,
    rx: number,
    ry: number,
    sx = 1,
    sy = 1,
    showShadow = false,
    aniName: string = RoleSpineAinName.STAND,
  ): void {
    this.dispose();
    const isPlayer = this.configId < FIRST_TABLE_ID;
    const playerScale = ClientComData.roleUISpineScale / 10000;
    this.placement = { x: rx, y: ry, scaleX: isPlayer ? playerScale : sx, scaleY: isPlayer ? playerScale : sy };
    this.modelId = this.chooseModel();
    if (showShadow) this.addShadow(parent, sx, sy);
    this.aniPlay(aniName);
    this.load(parent, roleModels(this.modelId), (model) => parent.addChild(model));
  }

  private chooseModel(): string {
    const { configId } = this;
    if (configId < FIRST_TABLE_ID) return GameConfig.DEFAULT_PLAYER_STAND_MODEL[configId === 0 ? 0 : 1];
    const tables = ConfigManager.ins;
    const enemy = this.isEnemy ? tables.getEnemyPropertyConfig(configId) : undefined;
    if (enemy && !isBoss(configId)) this.image = enemy.getWeightImage();
    const row = this.isEnemy ? enemy : tables.getHeroTypeConfig(configId);
    return row ? `${row.modelId}${this.image}` : GameConfig.HERO_DEFAULT_ANI_MODELID;
  }

  private addShadow(parent: Sprite, sx: number, sy: number): void {
    const shadow = parent.addChild(new Image());
    shadow.skin = SHADOW;
    shadow.anchorX = 0.5;
    shadow.anchorY = 0.5;
    shadow.scaleX = sx;
    shadow.scaleY = sy;
    shadow.x = this.placement.x;
    shadow.y = this.placement.y;
    shadow.alpha = 0.3;
  }

  /** The entrance animation is followed by the idle animation. */
  protected override onPass(): void {
    if (this.aniName === RoleSpineAinName.z_z_dengchangdongzuo) this.aniPlay(RoleSpineAinName.STAND);
    else super.onPass();
  }
}
