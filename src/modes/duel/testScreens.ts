/*
 * Opens the duel screens with made-up data instead of server messages.
 */
import { PKApplySureMediator } from './PKApplySureMediator';
import { PKApplyTimeMediator } from './PKApplyTimeMediator';
import { PKDepositMediator } from './PKDepositMediator';
import { PKResultMediator } from './PKResultMediator';

/**
 * A `pkType` of 1 makes the confirmation show the gold deposit; 0 would hide that box.
 */
const invitation = {
  playerId: 10_002n,
  playerName: '麦田守望者',
  fashionBody: 0,
  fashionBorder: 0,
  pkType: 1,
  force: 31_250,
  lv: 32,
  gender: 1,
};

export default {
  // The empty callback means that no countdown follows when the deposit screen closes.
  PKDepositMediator: () => new PKDepositMediator(10_002n, () => {}).open(),
  PKApplySureMediator: () => new PKApplySureMediator(invitation).open(),
  PKApplyTimeMediator: () => new PKApplyTimeMediator(42).open(),
  PKResultMediator: () => new PKResultMediator({ isWin: true, goodsList: [{ id: 102, num: 800n }] }).open(),
};
