import type { Overlay } from '../../ui';

/** What other features show on the lower part of the battle tab, while the tab itself is shown. */
export const tabPanels: Overlay[] = [];
