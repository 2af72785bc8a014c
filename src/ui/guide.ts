import { tellState } from '../state';
import { ConfigManager } from '../tables';

/** Until the table of its steps is read the guide counts as this long. */
const USUAL_LENGTH = 125;

/** Leads a new player from step to step. Screens tell it what happens; it keeps the step that the server has saved. */
export class NewGuideManager {
  private static instance: NewGuideManager | undefined;
  static get ins(): NewGuideManager {
    NewGuideManager.instance ??= new NewGuideManager();
    return NewGuideManager.instance;
  }

  curGuideId = 0;
  /** It points at a control: what can be dragged stays where it is. */
  isBtnGuiding = false;

  /** From this step on the guide is over. */
  get maxGuideId(): number {
    return ConfigManager.ins.newGuideDic.length || USUAL_LENGTH;
  }

  /** A player who has saved no step begins with the first. */
  initGuideId(saved: number): void {
    this.curGuideId = saved || 1;
    this.isBtnGuiding = false;
  }

  /** A screen stands, or another reason to look whether the step can be shown. */
  initGuide(): void {}

  /** What a step waits for may have happened. */
  dispatchCompelteEvent(): void {}

  /** The step is over whatever it waits for. */
  nextNewGuide(): void {}

  /** A fight's result closes; the guide may have gone past the step that waited for it. */
  battleExceptionGuide(): void {}

  /** The main screen goes, and with it all that the guide shows. */
  disposeView(): void {}
}

tellState({
  guideSaved: (step) => NewGuideManager.ins.initGuideId(step),
  guideStepDone: () => NewGuideManager.ins.dispatchCompelteEvent(),
});
