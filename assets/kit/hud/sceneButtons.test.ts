import type { Node } from '@quorvane/stage';
import { expect, test } from 'vitest';
import { EventConfig } from '#scripts/configs/event-games/EventConfig';
import { EventIds } from '#scripts/configs/event-games/EventIds';
import { eventWindowOpenInterfaceMetaComponent } from '#scripts/legacy/components/interface/events/eventWindowOpenInterfaceMetaComponent';
import { openRoom } from '#scripts/legacy/components/room-scene/room.fixture';
import { passButton } from '../dice-board/eventButtons';
import { eventIcons } from './eventIcons';
import { offerButtons } from './offerButtons';
import { toyShopButton } from './sceneButtons';

test('the button of the toy shop appears when its task is done', async () => {
  const { stage, room, services, play, close } = await openRoom('christmasCourtyard');
  const config = { relatedRoomConfigId: room.configId, toyGroups: [{ availableAfterTask: 15 }] };
  const fair = { isActive: true, config, getParam: () => false };
  services['EventGameManager'] = { getEventByName: () => fair };
  services['metaHelper'] = { wiggleIcon: () => null };
  const place = toyShopButton();
  stage.canvas.addChild(place);
  const button = place.child('button')!;
  await play(1);
  expect(button.active).toBe(false);
  room.tasks = { 15: { completed: true } };
  await play(1);
  expect(button.active).toBe(true);
  await close();
});

test('the time that hangs below a button belongs to the button', () => {
  for (const button of eventIcons().buttons) {
    const plate = button.child('timer')!;
    expect(plate.y - plate.height / 2).toBeGreaterThanOrEqual(button.ownBox().y);
  }
});

test('a player in the middle of any dice board has a button that leads back to it', async () => {
  const { stage, services, play, close } = await openRoom('officeStudio');
  const config = { openEventRoomAction: 'play' };
  const running = { isActive: true, isAvailable: true, timeLeftForEnd: 3_600_000, config };
  const boards = Object.keys(EventIds).filter((name) => /boardGame$/i.test(name));
  services['EventGameManager'] = {
    getActiveEvents: () => [],
    getActiveEventWithSameType: () => null,
    getEventByName: (name: string) => (boards.includes(name) ? { ...running, eventName: name } : null),
  };
  const { column, buttons } = eventIcons();
  stage.canvas.addChild(column);
  await play(1);
  const seen = buttons.filter(({ active }) => active).map(({ name }) => name);
  expect(seen).toEqual(expect.arrayContaining(boards.map((name) => `${name}Info`)));
  await close();
});

test("once a dice board's pass has only its safe left to give, its button shows it", async () => {
  const { stage, services, play, close } = await openRoom('officeStudio');
  let isSafe = false;
  const config = { levelResourceType: 1, pointsResourceType: 1 };
  const pass = { isActive: true, config, getParam: () => 0, hasAvailableRewards: () => false };
  services['EventGameManager'] = { getEventByName: () => ({ ...pass, nextRewardCanBeSafe: () => isSafe }) };
  services['metaHelper'] = { wiggleIcon: () => null };
  const button = passButton('default');
  stage.canvas.addChild(button);
  const seen = () => ['medal', 'safe'].filter((name) => button.child(name)!.active);
  await play(1);
  expect(seen()).toEqual(['medal']);
  isSafe = true;
  await play(2);
  expect(seen()).toEqual(['safe']);
  await close();
});

test('every event that can be entered, or has something to sell, has a button in the room', () => {
  const ids: Readonly<Record<string, number>> = EventIds;
  const withoutButton = (
    action: 'openEventRoomAction' | 'showEventOfferWindowAction',
    buttons: readonly Node[],
  ) => {
    const shown = buttons.map((button) => button.getComponent(eventWindowOpenInterfaceMetaComponent)?.event);
    const events = Object.entries(EventConfig).filter(([, record]) => record[action]);
    return events.flatMap(([name]) => (name in ids && shown.includes(ids[name]) ? [] : name));
  };
  expect(withoutButton('openEventRoomAction', eventIcons().buttons)).toEqual([]);
  // Buttons find their event by its number in `EventIds`. This one has none; its window opens by itself.
  expect(withoutButton('showEventOfferWindowAction', offerButtons())).toEqual(['gameBirthday2025Offers']);
});
