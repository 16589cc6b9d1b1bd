import { BackdropController, WindowController } from '@quorvane/playrig';
import { bundles, instantiateFrom, make, type Node, node, Scene } from '@quorvane/stage';
import { CoverComponent } from '#assets/kit/CoverComponent';
import { picture } from '#assets/kit/pictures';
import { filling } from '#assets/kit/place';
import { shopManagerComponent } from '#scripts/legacy/components/shop/shopManagerComponent';
import { WindowsSceneComponent } from '#scripts/window-manager/WindowsSceneComponent';

const INTERFACE = 'prefabs/interface';

/** A room in which the game's windows open, with other nodes between the two. */
export async function windowScene(...between: Node[]): Promise<Scene> {
  const resources = await bundles.load('resources');
  const needed = [`${INTERFACE}/backdrop`, `${INTERFACE}/backdrop-cat-loader`, 'ui/scenery/room'];
  await Promise.all(needed.map((path) => resources.load(path)));
  const backdrop = instantiateFrom(`resources/${INTERFACE}/backdrop`);
  const windows = node({ name: 'windows', components: [make(WindowController), filling()] });
  const canvas = node({
    components: [
      make(shopManagerComponent),
      make(WindowsSceneComponent, {
        _backdropController: backdrop.getComponent(BackdropController),
        _windowController: windows.getComponent(WindowController),
      }),
    ],
    children: [
      node({ name: 'room', components: [picture('scenery/room'), make(CoverComponent)] }),
      ...between,
      backdrop,
      windows,
      instantiateFrom(`resources/${INTERFACE}/backdrop-cat-loader`),
    ],
  });
  return new Scene('main', canvas);
}
