import { hooks } from '../hooks';

/** A step of the guide for new players, from `new_guide.xml`. */
export class NewGuideConfig {
  sid = 0;
  /** 1 highlights a control, 2 shows a picture, 3 a text. */
  type = 0;
  /** Name of the control or picture. */
  value = '';
  desc = '';
  /** 0 ends the step after `endTime`, any other value on `endEvent`. */
  endType = 0;
  /** In milliseconds. */
  endTime = 0;
  /** "0" for none. */
  endEvent = '';
  /** Condition on `triggerValue`: 1 player level, 2 highest gate. */
  triggerType = 0;
  triggerValue = 0;
  /** Modules in which the step can start; "0" for all. */
  triggerModuleId = '';
  /** 1 if the step is the last of a sequence. */
  isComplete = 0;
  /** 1 repeats the step after a restart even if it is done. Above 1, the step to save on the server when it is tapped. */
  isSave = 0;
  /** Offset of the text box from its default position, x and y. */
  textPos = '0,0';
  /** Delay before the step is shown, in milliseconds. */
  delayTime = 0;

  /** Whether the step can start now. */
  isTrigger(): boolean {
    if (this.triggerModuleId !== '0' && !this.judageTriggerModule(hooks.currentModule())) return false;
    if (this.triggerType === 1) return this.triggerValue <= hooks.playerLevel();
    if (this.triggerType === 2) return this.triggerValue <= hooks.highestGate();
    return true;
  }

  judageTriggerModule(moduleId: number): boolean {
    return this.triggerModuleId.split(',').includes(String(moduleId));
  }
}
