/*
 * Opens the arena's two child windows directly, without an ArenaMediator around them.
 */
import { FightLogMediator } from './FightLogMediator';
import { RewardExplainMediator } from './RewardExplainMediator';

export default {
  FightLogMediator: () => new FightLogMediator().open(),
  RewardExplainMediator: () => new RewardExplainMediator().open(),
};
