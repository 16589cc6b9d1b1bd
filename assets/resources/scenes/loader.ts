import { defineScene, make, node, Scene } from '@quorvane/stage';
import { launchPicture } from '#assets/kit/launchPicture';
import { addWindowsLayer } from '#assets/kit/windowsLayer';
import { LoaderComponent } from '#scripts/common/start-up/LoaderComponent';
import { SceneManagerLoaderComponent } from '#scripts/scene-manager/SceneManagerLoaderComponent';

/** Shown between the start and the first room. */
export default defineScene(() => {
  const canvas = node({
    components: [make(LoaderComponent), make(SceneManagerLoaderComponent)],
    children: [launchPicture()],
  });
  return new Scene('loader', addWindowsLayer(canvas));
});
