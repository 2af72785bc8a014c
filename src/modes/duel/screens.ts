import { Protocol } from '../../net';
import { changeOf, GameDataManager } from '../../state';
import { NoticeBtnViewMgr } from '../../ui';
import { PKDepositMediator } from './PKDepositMediator';
import { PKManager } from './PKManager';

export default { PKDepositMediator };

export function join(): void {
  const duels = PKManager.ins;
  NoticeBtnViewMgr.ins.duels = duels;
  GameDataManager.ins.clearsToo(duels);
  GameDataManager.ins.hearAlways([
    [
      Protocol.RES_PK_TARGET_APPLY,
      changeOf('ResPkTargetApply', (invitation) => duels.resPkTargetApplyHandler(invitation)),
    ],
    [Protocol.RES_PK_FIGHT_RESULT, changeOf('ResPkFightResult', (result) => duels.showResultView(result))],
  ]);
}
