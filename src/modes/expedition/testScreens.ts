/*
 * Opens three expedition screens with made-up data, one function per screen name.
 */
import { BattleArrayMediator } from './BattleArrayMediator';
import { BoxRewardDialog } from './BoxRewardDialog';
import { ChangeArrayMediator } from './ChangeArrayMediator';

const enemy = { playerId: 2n, playerName: '?', force: 1, lv: 1, fashionBody: 0, fashionHand: 0, gender: 0 };

/**
 * The entries are functions, so a screen is built when its entry is called and not on import.
 */
export default {
  BattleArrayMediator: () => new BattleArrayMediator(enemy).open(),
  ChangeArrayMediator: () => new ChangeArrayMediator([], []).open(),
  BoxRewardDialog: () => new BoxRewardDialog(5).open(),
};
