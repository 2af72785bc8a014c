import { frames, stage } from '../src/engine/index.ts';
import login from '../src/login/testScreens.ts';
import { allScreens } from '../src/tests/allScreens.ts';
import { BaseMediator, type Disposable } from '../src/ui/index.ts';

/** Maximum time to wait for a screen's content. Some screens wait for an event that never happens here. */
const PATIENCE = 5000;
/** Time for entrance animations and server answers after a screen has opened or closed. */
const SETTLING = 150;

const screens = new Map(allScreens().filter(([name]) => !(name in login)));

export const names = (): string[] => [...screens.keys()];

const rest = (ms: number) => new Promise((next) => setTimeout(next, ms));

const isOver = (screen: Disposable): boolean => screen instanceof BaseMediator && screen.disposed;
const stands = (screen: Disposable | undefined): boolean =>
  !(screen instanceof BaseMediator) || screen.disposed || !!screen.getView()?.isStaged;

/** Resolves after the first picture that shows the screen. */
async function firstPicture(screen: Disposable | undefined): Promise<void> {
  const end = frames.time + PATIENCE;
  await new Promise<void>((done) => {
    const look = () => {
      if (!stands(screen) && frames.time < end) return;
      frames.remove('lists', look);
      stage.afterRender(done);
    };
    frames.add('lists', look);
  });
}

/**
 * Opens a screen as a tap would, and closes it after a while. Marks the tap and the first picture in the browser's
 * trace. Returns the elapsed milliseconds, or `undefined` if the screen did not open.
 */
export async function visit(name: string): Promise<number | undefined> {
  await rest(SETTLING);
  const began = performance.now();
  performance.mark('tap');
  const screen = screens.get(name)?.();
  await firstPicture(screen);
  performance.mark('picture');
  const time = screen && !isOver(screen) ? performance.now() - began : undefined;
  await rest(SETTLING);
  screen?.dispose();
  return time;
}
