import { defineScene, make, node, Scene } from '@quorvane/stage';
import { launchPicture } from '#assets/kit/launchPicture';
import { filling } from '#assets/kit/place';
import { topLayout } from '#assets/kit/topLayout';
import { addWindowsLayer } from '#assets/kit/windowsLayer';
import { PersistNodeController } from '#scripts/common/persist-node/PersistNodeController';
import { InitComponent } from '#scripts/common/start-up/InitComponent';
import { PreloaderComponent } from '#scripts/common/start-up/PreloaderComponent';

/** The game's first scene. `persistNode` outlives it. */
export default defineScene(() => {
  const canvas = node({ components: [make(PreloaderComponent)], children: [launchPicture()] });
  const persistent = node({
    name: 'persistNode',
    components: [filling(), make(PersistNodeController), make(InitComponent)],
    children: [topLayout()],
  });
  return new Scene('preloader', addWindowsLayer(canvas)).addChild(persistent);
});
