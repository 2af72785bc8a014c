/*
 * Default-exports an object that holds HeroMediator under its own name.
 */
import { HeroMediator } from './HeroMediator';

export default { HeroMediator };
