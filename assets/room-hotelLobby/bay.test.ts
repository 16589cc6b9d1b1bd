import { globals, instantiate, make, node } from '@quorvane/stage';
import { createStage } from '@quorvane/stage/testing';
import { expect, test } from 'vitest';
import { rooms } from '#scripts/configs/meta/rooms';
import { HotelLobbySceneMetaComponent } from '#scripts/meta/components/rooms/HotelLobbySceneMetaComponent';
import { room } from './content';

test('the yacht comes from behind the wall, crosses the window, and leaves behind the wall', () => {
  const { _yachtNode: yacht, _lightNode } = instantiate(room).getComponentInChildren(
    HotelLobbySceneMetaComponent,
  )!;
  const trip = yacht!.parent!;
  const bay = trip.parent!;
  bay.removeFromParent();
  const stage = createStage();
  globals.currentRoom = { uid: 'room', configId: rooms.hotelLobby, tasks: { 6: { completed: true } } };
  stage.canvas.addChild(bay);
  const behaviour = make(HotelLobbySceneMetaComponent, { _yachtNode: yacht, _lightNode });
  stage.canvas.addChild(node({ components: [behaviour] }));
  const isSeen = () => Math.abs(yacht!.x * trip.scaleX) < bay.width / 2;
  const seen = [0.5, 16.5, 15.9].map((seconds) => {
    stage.advance(seconds);
    return isSeen();
  });
  stage.destroy();
  globals.currentRoom = undefined;
  expect(seen).toEqual([false, true, false]);
});
