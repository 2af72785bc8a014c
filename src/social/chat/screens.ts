/*
 * Hooks the chat panel and the system notices into the overlays. The panel is created on the first
 * show and kept while hidden.
 */
import { overlays } from '../../ui';
import { SystemNoticeView } from '../notice/SystemNoticeView';
import { ChatMediator } from './ChatMediator';

let panel: ChatMediator | undefined;

export function join(): void {
  overlays.battlePanels.push({
    show(host) {
      // A disposed panel can't be shown again, so a new one takes its place.
      if (!panel || panel.disposed) panel = new ChatMediator(host).open();
      panel.showInit(host);
    },
    hide() {
      // Before the first show there is no panel, and the optional call does nothing.
      if (!panel?.disposed) panel?.hideClear();
    },
  });
  overlays.showNotices = () => SystemNoticeView.ins.show();
}
