import { globals, instantiate, make, node } from '@quorvane/stage';
import { createStage } from '@quorvane/stage/testing';
import { expect, test } from 'vitest';
import { rooms } from '#scripts/configs/meta/rooms';
import { HotelLobbySceneMetaComponent } from '#scripts/meta/components/rooms/HotelLobbySceneMetaComponent';
import { room } from './content';

/** From this task on, the bay outside the window is alive. */
const VIEW_TASK = 6;

test('the yacht comes from behind the wall, crosses the window, and leaves behind the wall', () => {
  const { _yachtNode: yacht, _lightNode } = instantiate(room).getComponentInChildren(
    HotelLobbySceneMetaComponent,
  )!;
  // The rest of the room isn't needed.
  const trip = yacht!.parent!;
  const bay = trip.parent!;
  bay.removeFromParent();
  const stage = createStage();
  globals.currentRoom = {
    uid: 'room',
    configId: rooms.hotelLobby,
    tasks: { [VIEW_TASK]: { completed: true } },
  };
  stage.canvas.addChild(bay);
  const behaviour = make(HotelLobbySceneMetaComponent, { _yachtNode: yacht, _lightNode });
  stage.canvas.addChild(node({ components: [behaviour] }));
  const isSeen = () => Math.abs(yacht!.x * trip.scaleX) < bay.width / 2;
  // The yacht sails after 1 second, and takes 32. This looks before, in the middle and just before the end.
  const seen = [0.5, 16.5, 15.9].map((seconds) => {
    stage.advance(seconds);
    return isSeen();
  });
  stage.destroy();
  globals.currentRoom = undefined;
  expect(seen).toEqual([false, true, false]);
});
