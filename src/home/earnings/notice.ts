import { SureDialog } from '../../ui';

/** A dialog that says why something can't be bought. The caller places it. */
export function notice(text: string): SureDialog {
  const dialog = new SureDialog();
  dialog.ShowMask(true);
  dialog.SetText(text);
  return dialog;
}
