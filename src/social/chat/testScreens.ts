/*
 * Maps names to functions that open the share screens with a callback that does nothing.
 */
import { EquipShareMediator } from './share/EquipShareMediator';
import { HeroShareMediator } from './share/HeroShareMediator';

const drop = () => {};

export default {
  HeroShareMediator: () => new HeroShareMediator(drop).open(),
  EquipShareMediator: () => new EquipShareMediator(drop).open(),
};
