import { WindowController } from '@quorvane/playrig';
import { definePrefab, make, node } from '@quorvane/stage';
import { afterEach, expect, test } from 'vitest';
import { metaHelper } from '#scripts/legacy/components/services/metaHelper';
import { createTestScene, label } from '../../components/helpers/kit.fixture';
import { openLayout } from '../windows.fixture';
import { JournalRoomCardComponent, type JournalRoomCardContent } from './JournalRoomCardComponent';
import { JournalRoomListComponent } from './JournalRoomListComponent';

let kit: ReturnType<typeof createTestScene>;
afterEach(() => kit.close());

test.each([
  ['that the previous room is finished, and its tasks lead here', 2, 'journalGoOn'],
  ['that the previous room must be finished first', 1, 'journalCompleteEpisode'],
])('the card of a locked room tells the player %s', (_, nextOpenRoomId, text) => {
  kit = createTestScene({
    metaHelper: { getAvailableRoomToOpen: () => ({ nextOpenRoom: { roomId: nextOpenRoomId } }) },
  });
  const lock = label('lock');
  const card = make(JournalRoomCardComponent, { _lockDescriptionLabel: lock });
  kit.add(card);
  card.initialize({ progressBar: { lerpFrom: 0, lerpTo: 1 } } as never);
  const room = { roomId: 2, roomName: 'officeStudio', rank: 2, isAvailable: true, isLocked: true };
  card.setContent(room as JournalRoomCardContent);
  card.beforeSelect();
  expect(lock.text).toContain(text);
});

test('a padlock keeps its size while it shakes and comes off', async () => {
  kit = createTestScene({ metaHelper });
  const _lockIconNode = node({ scale: 2 });
  const card = make(JournalRoomCardComponent, { _lockIconNode });
  kit.add(card, _lockIconNode);
  card.initialize({ progressBar: { lerpFrom: 0, lerpTo: 1 }, unlockAnimationDuration: 0.3 } as never);
  const room = { roomId: 2, rank: 2, isAvailable: true, isLocked: true, isReadyToOpen: true };
  card.setContent({ ...room, charactersConfig: {} } as unknown as JournalRoomCardContent);
  card.onSelect();
  const sizes: number[] = [];
  for (let time = 0; time < 1; time += 0.1) {
    await kit.stage.play(0.1);
    sizes.push(_lockIconNode.scale);
  }
  expect(Math.min(...sizes)).toBeCloseTo(2);
  expect(_lockIconNode.opacity).toBe(0);
});

const CARD_OFFSET = 900;
const motion = { duration: 0.3, easing: 'cubicOut' };
const listOptions = {
  roomCard: {
    prefab: definePrefab(() => node({ components: [make(JournalRoomCardComponent)] })),
    progressBar: { lerpFrom: 0, lerpTo: 1 },
  },
  roomCardList: {
    cardOffset: CARD_OFFSET,
    touchSlideDelta: 100,
    lazyInstantiate: true,
    animations: { move: motion, zoomIn: { ...motion, scale: 1 }, zoomOut: { ...motion, scale: 0.8 } },
  },
};

/** Five rooms, numbered from 0, in a window that isn't shown yet. */
function openChapter(chosen: number) {
  const page = openLayout();
  kit = page;
  const entered: number[] = [];
  page.window.events.on(JournalRoomCardComponent.EVENT_ROOM_CLICK, (room: number) => void entered.push(room));
  const strip = node();
  const view = node({ width: 1000, height: 600, children: [strip] });
  const list = make(JournalRoomListComponent, { _roomCardList: strip, _roomCardListTouchListener: view });
  node({ components: [list], children: [view] });
  page.show(list, listOptions);
  const roomCards = [0, 1, 2, 3, 4].map((roomId) => ({ roomId, isAvailable: true, charactersConfig: {} }));
  list.setContent({ roomCards: roomCards as never, selectedRoomCardIndex: chosen });
  const place = page.add(make(WindowController));
  return {
    stage: page.stage,
    show: () => void place.show(page.window),
    entered,
    fromMiddle: (room: number) => strip.x + room * CARD_OFFSET,
    edge: view.toWorld({ x: -490, y: 0 }),
  };
}

test.each([0, 2, 4])(
  'room %i moves into the middle, and then a tap anywhere on the strip enters it',
  async (room) => {
    const { stage, show, fromMiddle, edge, entered } = openChapter(room);
    // The room doesn't move before the player can see it.
    await stage.play(1);
    show();
    await stage.play(0.1);
    expect(fromMiddle(room)).toBeGreaterThan(0);
    // Ignored, as the window is still opening.
    stage.tap(edge);
    await stage.play(1);
    expect([fromMiddle(room), entered]).toEqual([0, []]);
    stage.tap(edge);
    expect(entered).toEqual([room]);
  },
);

test('dragging the strip moves on to the next room, and the next tap enters it', async () => {
  const { stage, show, fromMiddle, edge, entered } = openChapter(3);
  show();
  await stage.play(1);
  const pull = () => {
    const finger = stage.touch(edge);
    finger.move({ x: edge.x - 200, y: edge.y });
    finger.release();
  };
  pull();
  await stage.play(0.1);
  expect([fromMiddle(4) > 0, entered]).toEqual([true, []]);
  stage.tap(edge);
  expect(entered).toEqual([4]);
  await stage.play(1);
  // There is no further room.
  pull();
  await stage.play(1);
  expect([fromMiddle(4), entered]).toEqual([0, [4]]);
});
