import { FarmMediator } from './farm/FarmMediator';
import { BreedSuccess } from './hatch/BreedSuccess';
import { GetDragonInfo } from './hatch/GetDragonInfo';
import { HouseMainMediator } from './house/HouseMainMediator';
import { BatchFreeMediator } from './release/BatchFreeMediator';

/**
 * `BreedSuccess` takes an egg, `GetDragonInfo` a dragon that has hatched, `BatchFreeMediator` the dragon to select
 * first.
 */
export default { BatchFreeMediator, BreedSuccess, FarmMediator, GetDragonInfo, HouseMainMediator };
