import type { WindowComponent } from '@quorvane/playrig';
import type { MetaHelper } from '#scripts/legacy/components/services/metaHelper';
import type { CharacterContent } from '../../windows/common/CharacterLayoutComponent';
import { JournalRoomCardComponent } from '../../windows/journal/JournalRoomCardComponent';
import { JournalRoomChaptersComponent } from '../../windows/journal/JournalRoomChaptersComponent';
import { BaseWindowAction, type BaseWindowActionOptions } from './BaseWindowAction';

export interface ShowJournalWindowActionOptions extends BaseWindowActionOptions {
  roomMetaHelper: Pick<MetaHelper, 'getRoomChaptersInfo'>;
  /** The characters shown on the rooms' cards, by room id. */
  charactersConfig: Readonly<Record<number, CharacterContent>>;
}

/** Shows all rooms of the story; the player enters one of them. */
export class ShowJournalWindowAction extends BaseWindowAction<ShowJournalWindowActionOptions> {
  static readonly CALLER_OPEN_ROOM = 'openRoom';

  protected override _configureWindow(window: WindowComponent): void {
    window.events.once(JournalRoomCardComponent.EVENT_ROOM_CLICK, (roomId: number) =>
      Promise.all([
        this.caller?.run(ShowJournalWindowAction.CALLER_OPEN_ROOM, { eventRoomId: roomId }),
        this.closeWindow(window),
      ]),
    );
    const { roomMetaHelper, charactersConfig } = this.options;
    const { chapters, activeChapter } = roomMetaHelper.getRoomChaptersInfo();
    const list = Object.entries(chapters);
    window.getLayout('content', JournalRoomChaptersComponent)?.setContent({
      tabs: Object.fromEntries(
        list.map(([key, { rooms, roomIndex }]) => [
          key,
          {
            roomCards: rooms.map((room) => ({ ...room, charactersConfig })),
            selectedRoomCardIndex: roomIndex,
          },
        ]),
      ),
      options: {
        tabs: Object.fromEntries(
          list.map(([key, { lock }]) => [
            key,
            { button: { label: key, ...(lock && { options: { locked: true } }) } },
          ]),
        ),
        defaultActiveTab: activeChapter === undefined ? list[0]?.[0] : String(activeChapter),
      },
    });
  }
}
