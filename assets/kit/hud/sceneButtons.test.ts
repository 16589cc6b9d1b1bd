import { expect, test } from 'vitest';
import { openRoom } from '#scripts/legacy/components/room-scene/room.fixture';
import { toyShopButton } from './sceneButtons';

test('the way to the toy shop comes when its task is done', async () => {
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
