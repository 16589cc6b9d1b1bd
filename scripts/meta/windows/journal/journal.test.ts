import { make, node } from '@quorvane/stage';
import { afterEach, expect, test } from 'vitest';
import { label, openKit } from '../../components/helpers/kit.fixture';
import { JournalRoomCardComponent, type JournalRoomCardContent } from './JournalRoomCardComponent';
import { JournalRoomListComponent } from './JournalRoomListComponent';

let kit: ReturnType<typeof openKit>;
afterEach(() => kit.close());

test.each([
  ['can be entered from the room before it', 2, 'journalGoOn'],
  ['waits for the room before it', 1, 'journalCompleteEpisode'],
])('a locked room that %s says so', (_, next, way) => {
  kit = openKit({ metaHelper: { getAvailableRoomToOpen: () => ({ nextOpenRoom: { roomId: next } }) } });
  const lock = label('lock');
  const card = make(JournalRoomCardComponent, { _lockDescriptionLabel: lock });
  kit.add(card);
  card.initialize({ progressBar: { lerpFrom: 0, lerpTo: 1 } } as never);
  const room = { roomId: 2, roomName: 'officeStudio', rank: 2, isAvailable: true, isLocked: true };
  card.setContent(room as JournalRoomCardContent);
  card.beforeSelect();
  expect(lock.text).toContain(way);
});

test('the window may change its size before the rooms are there', () => {
  kit = openKit();
  const strip = node();
  const page = node({ children: [strip] });
  kit.add(make(JournalRoomListComponent, { _roomCardList: strip }), page);
  expect(() => {
    page.scale = 0.5;
  }).not.toThrow();
});
