/*
 * Maps names to functions that open a dialog with sample content and return it, so that the caller
 * can dispose of it. Shared dialogs go through `shown`, while the others are created anew on each
 * call.
 */
import { HeroVo } from '../state';
import { ConfigManager } from '../tables';
import {
  ConfirmationDialog,
  type Disposable,
  ExplainTip,
  GetHeroView,
  GoodsPreviewDialog,
  GoStrengthenDialog,
  InfoTips,
  NoMoneyTip,
  NotifyDialog,
} from '.';

/**
 * Returns the dialog itself, whatever its `show` method returns.
 */
const shown = <D extends Disposable>(dialog: D, show: (dialog: D) => unknown): D => {
  show(dialog);
  return dialog;
};

/**
 * Uses the first dragon of the table, so the tables must be loaded before this is called.
 */
function showDragon(): GetHeroView {
  const configId = ConfigManager.ins.heroTypeDic.values[0]?.sid;
  return shown(GetHeroView.ins, (view) => view.show(Object.assign(new HeroVo(), { configId, qualityId: 10005 })));
}

export default {
  ConfirmationDialog: () => shown(ConfirmationDialog.ins, (dialog) => dialog.show('?')),
  NotifyDialog: () => shown(NotifyDialog.ins, (dialog) => dialog.show('!', '?')),
  NoMoneyTip: () => shown(NoMoneyTip.ins, (dialog) => dialog.show(0)),
  GoStrengthenDialog: () => shown(GoStrengthenDialog.ins, (dialog) => dialog.show()),
  InfoTips: () => shown(InfoTips.ins, (dialog) => dialog.showBypropertyRes()),
  GoodsPreviewDialog: () => new GoodsPreviewDialog('?', [{ id: 102, num: 3n }]).open(),
  ExplainTip: () => new ExplainTip(6).open(),
  GetHeroView: showDragon,
};
