/*
 * Lists five picture recipes for each land in one flat array, filed under its sid, and hands over
 * each painting as a function instead of a finished drawing.
 */
import { picture } from '../pipeline/pictures.ts';
import { backdrop, before, behind, far, foreground, LANDS } from './lands.ts';

export default Object.entries(LANDS).flatMap(([sid, land]) => {
  const file = (name: string) => `res/outside/map/${sid}/${name}`;
  return [
    picture(file('far.jpg'), () => far(land)),
    picture(file('middle.png'), () => behind(land)),
    picture(file('near.png'), () => before(land)),
    picture(file('boss_middle.jpg'), () => backdrop(land)),
    picture(file('boss_near.png'), () => foreground(land)),
  ];
});
