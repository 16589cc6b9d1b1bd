import { defineScene, make, node, Scene } from '@quorvane/stage';
import { LoaderComponent } from '#scripts/common/start-up/LoaderComponent';
import { SceneManagerLoaderComponent } from '#scripts/scene-manager/SceneManagerLoaderComponent';
import { launchPicture } from '../../kit/launchPicture';

/** Lies between the start and the first room. */
export default defineScene(
  () =>
    new Scene(
      'loader',
      node({
        components: [make(LoaderComponent), make(SceneManagerLoaderComponent)],
        children: [launchPicture()],
      }),
    ),
);
