import { type Pictures, picturesIn, picturesOn, prepare } from '../engine';
import { ModuleManager, type ModuleScreen } from './ModuleManager';

/** The pictures that each module's screen showed last. */
const shown = new Map<ModuleScreen, Pictures>();

const expectedOf = (screen: ModuleScreen): Pictures =>
  shown.get(screen) ?? (screen.layout ? picturesIn(screen.layout.uiView) : []);

/** Unpacks pictures of the screens that the player can open next, one for each call. */
export function prepareNext(): void {
  const { curMediator, nextScreens } = ModuleManager.ins;
  const view = curMediator?.getView();
  if (view?.isStaged) shown.set(curMediator?.constructor as ModuleScreen, picturesOn(view));
  // Screens that were open before are the most likely ones.
  const likeliest = nextScreens.sort((a, b) => Number(shown.has(b)) - Number(shown.has(a)));
  prepare(likeliest.flatMap(expectedOf));
}
