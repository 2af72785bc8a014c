import { type Pictures, picturesIn, picturesOn, prepare } from '../engine';
import { ModuleManager, type ModuleScreen } from './ModuleManager';

/** Pictures that each module's screen showed last. */
const lastPictures = new Map<ModuleScreen, Pictures>();

const expectedPictures = (screen: ModuleScreen): Pictures =>
  lastPictures.get(screen) ?? (screen.layout ? picturesIn(screen.layout.uiView) : []);

/** Prepares one picture per call for the screens that the player may open next. */
export function prepareNext(): void {
  const { curMediator, nextScreens } = ModuleManager.ins;
  const view = curMediator?.getView();
  if (view?.isStaged) lastPictures.set(curMediator?.constructor as ModuleScreen, picturesOn(view));
  // Screens that were open before come first.
  const likeliest = nextScreens.sort((a, b) => Number(lastPictures.has(b)) - Number(lastPictures.has(a)));
  prepare(likeliest.flatMap(expectedPictures));
}
