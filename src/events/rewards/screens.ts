/*
 * Exports the two reward screens by name, and `join` adds the entrances to the overlays.
 */
import { overlays } from '../../ui';
import { OnlineRewardsView } from './OnlineRewardsView';
import { ReceiveRewardView } from './ReceiveRewardView';
import { RewardMainView } from './RewardMainView';

export default { ReceiveRewardView, RewardMainView };

export const join = (): unknown => overlays.entrances.push(OnlineRewardsView.ins);
