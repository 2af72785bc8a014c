import type { Sprite } from '../engine';
import { UISpine } from '../ui/roles';

/** Animated background of the login screens. */
export function loginBackground(container: Sprite): void {
  new UISpine('denglujiemian', 'login').addParent(container, 335, 667);
}
