import { SureDialog } from '../../ui';

/** Tells why something is not for sale; its owner places it. */
export function notice(text: string): SureDialog {
  const dialog = new SureDialog();
  dialog.ShowMask(true);
  dialog.SetText(text);
  return dialog;
}
