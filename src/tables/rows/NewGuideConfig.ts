import { hooks } from '../hooks';

/** A step of the new player's guide, of `new_guide.xml`. */
export class NewGuideConfig {
  sid = 0;
  /** 1 points at a control, 2 shows a picture, 3 a text. */
  type = 0;
  /** The control or the picture. */
  value = '';
  desc = '';
  /** 0 ends the step by time, anything else by its event. */
  endType = 0;
  /** In milliseconds. */
  endTime = 0;
  /** "0" for none. */
  endEvent = '';
  /** 1 asks for a level, 2 for a gate. */
  triggerType = 0;
  triggerValue = 0;
  /** The modules in which the step can start; "0" for all. */
  triggerModuleId = '';
  /** 1 closes a stretch of steps. */
  isComplete = 0;
  /** 1 for a step that is shown again although the player is past it. */
  isSave = 0;
  /** Where the text box stands off its place, x and y. */
  textPos = '0,0';
  /** In milliseconds, before the step is shown. */
  delayTime = 0;

  /** Whether the step can start now. */
  isTrigger(): boolean {
    return (this.triggerModuleId === '0' || this.judageTriggerModule(hooks.currentModule())) && this.isReached();
  }

  /** Whether the player has come as far as the step asks. */
  isReached(): boolean {
    if (this.triggerType === 1) return this.triggerValue <= hooks.playerLevel();
    if (this.triggerType === 2) return this.triggerValue <= hooks.highestGate();
    return true;
  }

  judageTriggerModule(moduleId: number): boolean {
    return this.triggerModuleId.split(',').includes(String(moduleId));
  }
}
