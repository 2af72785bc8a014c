import { GameConfig } from '../../core';
import { Image, type Skeleton, SkeletonFile, type Sprite } from '../../engine';
import { ClientComData, ConfigManager } from '../../tables';
import { loadModel, roleModels } from './models';
import { RoleSpineAinName } from './RoleSpineAinName';

/** Smaller ids are the player's own figure, by gender. */
const FIRST_TABLE_ID = 10000;
const PLAIN_LOOK = 11;
const SHADOW = 'common/img_shadow.png';

const isBoss = (id: number): boolean => String(id).startsWith('500');

/** Shows a figure in a container of the caller: the player by gender, a dragon by kind and look, or an enemy. */
export class UIRole {
  isLoaded = false;
  modelId = '';
  private templet: SkeletonFile | undefined;
  private skeleton: Skeleton | undefined;
  private parent: Sprite | undefined;
  private sx = 1;
  private sy = 1;
  private rx = 0;
  private ry = 0;
  private aniName: string = RoleSpineAinName.STAND;
  private loop = true;
  private caller: object | undefined;
  private method: (() => unknown) | undefined;

  constructor(
    private configId: number,
    private readonly isEnemy = false,
    private image = PLAIN_LOOK,
  ) {}

  /** Places the figure on top of the container's children; a negative `sx` mirrors it. */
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
    this.parent = parent;
    this.sx = isPlayer ? playerScale : sx;
    this.sy = isPlayer ? playerScale : sy;
    this.rx = rx;
    this.ry = ry;
    this.modelId = this.chooseModel();
    if (showShadow) this.addShadow(parent, sx, sy);
    this.aniPlay(aniName);
    this.load(parent);
  }

  /** Shows another figure in the same place, once the first has appeared. */
  updateRole(configId: number, image = PLAIN_LOOK, sx?: number, sy?: number): void {
    const { parent, skeleton } = this;
    if (!parent || !skeleton || (configId === this.configId && image === this.image)) return;
    this.configId = configId;
    this.image = image;
    this.addParent(parent, skeleton.x, skeleton.y, sx, sy);
  }

  /** Plays now, or as soon as the model is there. With a callback the figure holds at the end of the first pass. */
  aniPlay(aniName: string, loop = true, caller?: object, method?: () => unknown): void {
    this.aniName = aniName;
    this.loop = loop;
    this.caller = caller;
    this.method = method;
    this.play();
  }

  setPos(tx: number, ty: number): void {
    this.rx = tx;
    this.ry = ty;
    if (!this.skeleton) return;
    this.skeleton.x = tx;
    this.skeleton.y = ty;
  }

  dispose(): void {
    this.templet = undefined;
    this.skeleton?.destroy();
    this.skeleton = undefined;
    this.parent = undefined;
    this.isLoaded = false;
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

  private load(parent: Sprite): void {
    const file = new SkeletonFile();
    this.templet = file;
    loadModel(file, roleModels(this.modelId), () => {
      if (this.templet !== file || parent.destroyed) return;
      this.isLoaded = true;
      this.skeleton = parent.addChild(file.create());
      this.skeleton.scaleX = this.sx;
      this.skeleton.scaleY = this.sy;
      this.setPos(this.rx, this.ry);
      this.play();
    });
  }

  private addShadow(parent: Sprite, sx: number, sy: number): void {
    const shadow = parent.addChild(new Image());
    shadow.skin = SHADOW;
    shadow.anchorX = 0.5;
    shadow.anchorY = 0.5;
    shadow.scaleX = sx;
    shadow.scaleY = sy;
    shadow.x = this.rx;
    shadow.y = this.ry;
    shadow.alpha = 0.3;
  }

  private play(): void {
    this.skeleton?.on('pass', this, this.onPass);
    this.skeleton?.play(this.aniName, this.loop);
  }

  private onPass(): void {
    this.skeleton?.offOwner(this);
    if (this.aniName === RoleSpineAinName.z_z_dengchangdongzuo) {
      this.aniPlay(RoleSpineAinName.STAND);
    } else if (this.method) {
      this.skeleton?.pause();
      this.method.call(this.caller);
    }
  }
}
