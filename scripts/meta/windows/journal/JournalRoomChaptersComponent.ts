import { component, reportError } from '@quorvane/stage';
import { type TabsOptions, TabsWindowLayoutComponent } from '../common/TabsWindowLayoutComponent';
import { JournalRoomListComponent } from './JournalRoomListComponent';

/** All rooms of the story, a tab for each chapter. */
@component('JournalRoomChaptersComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/Journal/JournalRoomChaptersComponent',
})
export class JournalRoomChaptersComponent extends TabsWindowLayoutComponent {
  #listens = false;

  /** Called again when the content brings the chapters. */
  override initialize(options: TabsOptions = {}): void {
    super.initialize(options);
    if (this.#listens) return;
    this.#listens = true;
    this.window?.events.on(JournalRoomListComponent.EVENT_BEFORE_CARD_SELECT, (immediately: boolean) => {
      if (!immediately) this.collapseTabsDropdown().catch(reportError);
    });
  }
}
