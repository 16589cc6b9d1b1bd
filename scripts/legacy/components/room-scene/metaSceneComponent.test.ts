import { bundles, Camera, errorHook, globals, make, memorySource, node, Prefab } from '@quorvane/stage';
import { afterEach, expect, test, vi } from 'vitest';
import { rooms } from '#scripts/configs/meta/rooms';
import { ViralController } from '#scripts/meta/components/interface/ViralController';
import { userStorage } from '../saved-data/userStorage';
import { metaSceneComponent } from './metaSceneComponent';
import { openRoom, type TestRoom } from './room.fixture';
import { roomLoaderMetaComponent } from './roomLoaderMetaComponent';

let game: TestRoom;
afterEach(() => {
  bundles.setSource(null);
  game.close();
});

test('the scene sets the current room to the one that the player is in, and starts the music', async () => {
  game = await openRoom('officeStudio');
  delete globals.currentRoom;
  game.add(metaSceneComponent);
  expect(globals.currentRoom).toBe(userStorage.getCurrentRoom());
  await game.play();
  expect(game.log).toEqual(['setGameBgm']);
});

test('the scene sends the requests for friends one by one, and releases their button when it ends', async () => {
  game = await openRoom();
  const steps: string[] = [];
  const names = ['requestMessages', 'requestUsersIfNeeded', 'requestLimits', 'checkWindowAutoShow'];
  const setController = vi.fn();
  game.services['ViralModule'] = {
    ...Object.fromEntries(names.map((name) => [name, async () => steps.push(name)])),
    setController,
    isAvailable: () => true,
  };
  const viralController = make(ViralController);
  // The scene turns it off until the game takes a picture of the room.
  const screenshotCamera = make(Camera);
  game.stage.canvas.addChild(node({ components: [viralController, screenshotCamera] }));
  const scene = game.add(metaSceneComponent, { viralController, screenshotCamera });
  await game.play();
  expect([steps, screenshotCamera.node.active]).toEqual([names, false]);
  scene.node.destroy();
  expect(setController.mock.calls).toEqual([[viralController], [null]]);
});

test('window buttons ignore taps while a window is coming, but not after it has failed to open', async () => {
  game = await openRoom();
  const scene = game.add(metaSceneComponent);
  await game.play();
  game.log.length = 0;
  const faults: unknown[] = [];
  const unhook = errorHook.on((error) => faults.push(error));
  let fail = (): void => {};
  game.actions['showFriendsWindow'] = () =>
    new Promise((_, reject) => {
      fail = () => reject(new Error('no window'));
    });
  scene.handleFriendsButtonClick();
  scene.handleFriendsButtonClick();
  scene.handleTakePhotoClick();
  expect(game.log).toEqual(['showFriendsWindow']);
  fail();
  await game.play();
  scene.handleTakePhotoClick();
  expect(game.log).toEqual(['showFriendsWindow', 'showPhotoCaptureWindow']);
  expect(faults).toHaveLength(1);
  unhook();
});

test('the scene loads its room, and only logs an error when that fails', async () => {
  game = await openRoom();
  const room = new Prefab(() => node({ name: 'yard' }));
  bundles.setSource(memorySource({ 'room-officeFrontYard': { room } }));
  const roomParent = node();
  game.stage.canvas.addChild(roomParent);
  game.add(roomLoaderMetaComponent, { roomParent });
  await game.play();
  expect(roomParent.children.map(({ name }) => name)).toEqual(['yard']);

  const error = vi.spyOn(console, 'error').mockImplementation(() => {});
  // There is no bundle for this room.
  userStorage.setParam('currentRoomConfigId', rooms.officeStudio);
  game.add(roomLoaderMetaComponent, { roomParent: node() });
  await game.play();
  expect(error).toHaveBeenCalledWith('error load room ', expect.anything());
});
