import { BackdropController, WindowController } from '@quorvane/playrig';
import { instantiateFrom, make, type Node, node } from '@quorvane/stage';
import { userGesture } from '#scripts/legacy/components/sound/userGesture';
import { WindowsSceneComponent } from '#scripts/window-manager/WindowsSceneComponent';
import { filling } from './place';

/**
 * Lets windows open over a scene, shows a cat while one loads, and lets the first touch turn the sound on.
 * Rooms and boards have a layer of their own for windows.
 */
export function addWindowsLayer(canvas: Node): Node {
  const backdrop = instantiateFrom('resources/prefabs/interface/backdrop');
  const windows = node({ name: 'windows', components: [make(WindowController), filling()] });
  canvas.attach(
    make(WindowsSceneComponent, {
      _backdropController: backdrop.getComponent(BackdropController),
      _windowController: windows.getComponent(WindowController),
    }),
  );
  const gesture = node({ name: 'userGesture', components: [make(userGesture)] });
  return canvas
    .addChild(gesture)
    .addChild(backdrop)
    .addChild(windows)
    .addChild(instantiateFrom('resources/prefabs/interface/backdrop-cat-loader'));
}
