import { Button, Label, make } from '@quorvane/stage';
import { afterEach, expect, test, vi } from 'vitest';
import { rooms } from '#scripts/configs/meta/rooms';
import { languageHelper } from '#scripts/legacy/components/language/languageHelper';
import type { AvailableMetaTasksInfoComponent } from '#scripts/meta/components/attention-indicators/AvailableMetaTasksInfoComponent';
import { createTestScene, label } from '#scripts/meta/components/helpers/kit.fixture';
import { TasksAvailabilityViewComponent } from './TasksAvailabilityViewComponent';

let kit: ReturnType<typeof createTestScene>;
afterEach(() => {
  vi.restoreAllMocks();
  kit.close();
});

test.each([
  ['no room is left', 'allRoomsCompleted', true, null],
  ['the story goes on, but no way to a room is shown yet', 'enoughMoneyForRoomTasks', false, null],
  ['a new room waits', 'openNewRoomTask', false, null, true],
  ['only the trophy room is left', 'decorateRoom officeTrophyFull', true, { configId: rooms.officeTrophy }],
  [
    'the way to the next room is open',
    'openNewRoomTask',
    false,
    { configId: rooms.officeFrontYard, tasksComplete: true },
  ],
])('without orders, if %s, the card shows the text "%s"', (_, said, isStoryOver, shownRoom, isNew?) => {
  vi.spyOn(languageHelper, 'get').mockImplementation((key) => key);
  const metaHelper = { isStoryOver: () => isStoryOver, isNewRoomWaiting: () => isNew };
  kit = createTestScene({ metaHelper });
  const go = vi.fn();
  const roomInfo = { shownRoom, onClick: go };
  const words = label();
  const card = make(TasksAvailabilityViewComponent, {
    _label: words.node.addComponent(Label),
    _allTasksCompletedStringId: 'allRoomsCompleted',
    _enoughMoneyStringId: 'enoughMoneyForRoomTasks',
    _roomStringId: 'decorateRoom',
    rooms: [roomInfo as unknown as AvailableMetaTasksInfoComponent],
  });
  const button = make(Button);
  kit.add(card, button, words.node);
  expect(words.text).toBe(said);
  const isButton = shownRoom !== null || isNew === true;
  expect(button.interactable).toBe(isButton);
  card.onClick();
  expect(go).toHaveBeenCalledTimes(isButton ? 1 : 0);
});
