import { type Pictures, picturesIn, picturesOn, prepare } from '../engine';
import { ModuleManager, type ModuleScreen } from './ModuleManager';

/** What each module's screen showed last. */
const shown = new Map<ModuleScreen, Pictures>();

const expectedOf = (screen: ModuleScreen): Pictures =>
  shown.get(screen) ?? (screen.layout ? picturesIn(screen.layout.uiView) : []);

/**
 * Prepares a picture of the screens that the player can open now. Called now and then while he looks at one, so that the
 * next opens at once.
 */
export function prepareNext(): void {
  const { curMediator, nextScreens } = ModuleManager.ins;
  const view = curMediator?.getView();
  if (view?.isStaged) shown.set(curMediator?.constructor as ModuleScreen, picturesOn(view));
  // Players come back to the screens that they know.
  const likeliest = nextScreens.sort((a, b) => Number(shown.has(b)) - Number(shown.has(a)));
  prepare(likeliest.flatMap(expectedOf));
}
