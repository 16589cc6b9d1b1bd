import { BackdropController, WindowController } from '@quorvane/playrig';
import { Camera, defineScene, instantiateFrom, make, node, Scene } from '@quorvane/stage';
import { addSocialButtons } from '#assets/kit/hud/sceneButtons';
import { filling } from '#assets/kit/place';
import { touchBlocker } from '#assets/kit/touchBlocker';
import { addControlPanel } from '#assets/rooms/controlPanel';
import { HotKeysComponent } from '#scripts/legacy/components/interface/HotKeysComponent';
import { RoomCamera } from '#scripts/legacy/components/meta/rooms/RoomCamera';
import { roomCharactersAnimationsMetaComponent } from '#scripts/legacy/components/room-scene/characters/roomCharactersAnimationsMetaComponent';
import { metaSceneComponent } from '#scripts/legacy/components/room-scene/metaSceneComponent';
import { roomLoaderMetaComponent } from '#scripts/legacy/components/room-scene/roomLoaderMetaComponent';
import { roomManagerMetaComponent } from '#scripts/legacy/components/room-scene/roomManagerMetaComponent';
import { roomTutorialMetaComponent } from '#scripts/legacy/components/room-scene/story/roomTutorialMetaComponent';
import { itemsMarkersManagerMetaComponent } from '#scripts/legacy/components/room-scene/widgets/itemsMarkersManagerMetaComponent';
import { shopManagerComponent } from '#scripts/legacy/components/shop/shopManagerComponent';
import { userGesture } from '#scripts/legacy/components/sound/userGesture';
import { WindowsSceneComponent } from '#scripts/window-manager/WindowsSceneComponent';

/**
 * The scene in which a room is decorated. The room's own prefab is loaded separately; this is what surrounds
 * every room.
 */
export default defineScene(() => {
  const roomCamera = make(RoomCamera);
  const roomParent = node({ name: 'room', components: [roomCamera] });
  const screenshotCamera = make(Camera, { groups: ['default'] });
  const backdrop = instantiateFrom('resources/prefabs/interface/backdrop');
  const windows = node({ name: 'windows', components: [make(WindowController), filling()] });
  const scene = make(metaSceneComponent, { screenshotCamera });
  const canvas = node({
    components: [
      // First, because the interface and the checks look it up when they load.
      make(shopManagerComponent),
      make(HotKeysComponent),
      scene,
      make(roomLoaderMetaComponent, { roomParent }),
      make(WindowsSceneComponent, {
        _backdropController: backdrop.getComponent(BackdropController),
        _windowController: windows.getComponent(WindowController),
      }),
    ],
    children: [
      roomParent,
      node({ name: 'userGesture', components: [make(userGesture)] }),
      node({ name: 'screenshotCamera', components: [screenshotCamera] }),
      node({
        name: 'story',
        components: [
          make(roomCharactersAnimationsMetaComponent),
          make(roomTutorialMetaComponent),
          make(itemsMarkersManagerMetaComponent),
        ],
      }),
    ],
  });
  addControlPanel(canvas, roomCamera);
  const hud = instantiateFrom('resources/prefabs/interface/room-hud');
  addSocialButtons(scene, hud);
  // The checks load last, because they need all the other parts.
  const checks = node({ name: 'roomManager', components: [make(roomManagerMetaComponent)] });
  const loader = instantiateFrom('resources/prefabs/interface/backdrop-cat-loader');
  for (const part of [hud, backdrop, windows, loader, touchBlocker(), checks]) canvas.addChild(part);
  return new Scene('main', canvas).addChild(instantiateFrom('resources/prefabs/dialogs/cinematicManager'));
});
