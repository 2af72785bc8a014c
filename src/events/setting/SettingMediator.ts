/*
 * Lets the player change two volumes, mute each one and decline duels with strangers. Both volumes
 * share one set of methods, told apart by a `Volume` record that names the storage key and the
 * controls. Device storage is the source of truth: each change is written there first, then `draw`
 * reads it back, and `SoundsManager` is told separately. The duel setting goes to the server
 * instead.
 */
import { SoundsManager, volumeOf } from '../../core';
import { type Button, type Image, storage } from '../../engine';
import { ClientSender } from '../../net';
import { GameDataManager, pages } from '../../state';
import { LayerManager, Screen } from '../../ui';
import { SettingUI, STEP } from './SettingUI';

/**
 * Has to equal the number by which `STEP` divides the bar, or a full level would not fill it.
 */
const LEVELS = 5;
/** Stored value of the lowest level. */
const SILENT = '0.00001';

/** Controls of a volume. `kind` is also its key in the device's storage. */
interface Volume {
  kind: 'voice' | 'music';
  box: Button;
  tick: Image;
  less: Button;
  bar: Image;
  fill: Image;
  more: Button;
}

/**
 * Rounding absorbs small fractions: 0.6 gives level 3, and a nearly silent volume gives 0.
 */
const levelOf = ({ kind }: Volume): number => Math.round(volumeOf(storage.get(kind)) * LEVELS);
/**
 * Only the stored word for off mutes; a missing entry counts as on.
 */
const isOff = ({ kind }: Volume): boolean => storage.get(`${kind}IsClose`) === '关';

function silence({ kind }: Volume): void {
  if (kind === 'voice') SoundsManager.ins.stopAllSound();
  else SoundsManager.ins.stopMusic();
}

/** Volumes of sounds and music, and whether to decline duels with strangers. */
export class SettingMediator extends Screen<SettingUI> {
  protected override readonly page = pages.MEDIATOR_SETTING;

  protected initView(): void {
    const view = this.show(new SettingUI(), LayerManager.TIP_LAYER);
    this.closeForOthers();
    this.closeWith(view.btn_Close);
    this.addVolume({
      kind: 'voice',
      box: view.btn_Voice,
      tick: view.voice_Move,
      less: view.voice_reduce,
      bar: view.voice_Bar,
      fill: view.voice_Progress,
      more: view.voice_add,
    });
    this.addVolume({
      kind: 'music',
      box: view.btn_Music,
      tick: view.music_Move,
      less: view.music_reduce,
      bar: view.music_Bar,
      fill: view.music_Progress,
      more: view.music_add,
    });
    view.PK_Move.visible = GameDataManager.ins.selfPlayerData.isRejectPk !== 0;
    this.tapWithSound(view.btn_PK, 'cutover_click', this.switchDuels);
  }

  private addVolume(volume: Volume): void {
    this.tapWithSound(volume.less, 'lower_click', () => this.btnReduceAdd(volume, -1));
    this.tapWithSound(volume.more, 'add_click', () => this.btnReduceAdd(volume, 1));
    this.tapWithSound(volume.box, 'cutover_click', () => this.onBtn(volume));
    this.draw(volume);
    // Applies a stored mute as soon as the screen opens.
    if (isOff(volume)) silence(volume);
  }

  private draw(volume: Volume): void {
    const { tick, less, bar, fill, more } = volume;
    fill.width = levelOf(volume) * STEP;
    fill.visible = levelOf(volume) > 0;
    tick.visible = !isOff(volume);
    // While muted, the level cannot be changed, only the tick box works.
    for (const control of [less, bar, more]) control.disabled = isOff(volume);
  }

  private btnReduceAdd(volume: Volume, by: 1 | -1): void {
    const sounds = SoundsManager.ins;
    const before = levelOf(volume);
    const level = before + by;
    // At either end a tap leaves storage and sound as they are.
    if (level < 0 || level > LEVELS) return;
    // Levels are stored as bar widths: level 2 becomes 2 * 41.8 = 83.6.
    storage.set(volume.kind, level === 0 ? SILENT : String(level * STEP));
    this.draw(volume);
    if (volume.kind === 'music') {
      sounds.setMusicVolume(level / LEVELS);
      return;
    }
    // Level 0 stopped the sounds, so leaving it has to start them again.
    if (before === 0) sounds.playerMusicSound('voice');
    sounds.setSoundVolume(level / LEVELS);
    if (level === 0) sounds.stopAllSound();
  }

  private onBtn(volume: Volume): void {
    // Read before the next line writes the opposite value.
    const turnsOn = isOff(volume);
    storage.set(`${volume.kind}IsClose`, turnsOn ? '开' : '关');
    if (turnsOn) SoundsManager.ins.playerMusicSound(volume.kind);
    else silence(volume);
    this.draw(volume);
  }

  private switchDuels(): void {
    const { PK_Move } = this.view;
    // The tick itself holds the state: the new visibility decides whether 1 or 0 is sent.
    PK_Move.visible = !PK_Move.visible;
    ClientSender.ReqSetGameSetting(PK_Move.visible ? 1 : 0);
  }
}
