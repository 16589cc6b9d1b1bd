import { WindowLayoutComponent } from '@quorvane/playrig';
import { definePrefab, make, node, type Prefab } from '@quorvane/stage';
import { albumPicture } from './parts';

/** Returns a prefab with a picture that a window's layout puts into its content. */
export const scenePrefab = (name: string): Prefab =>
  definePrefab(() =>
    node({ name: 'scene', components: [albumPicture(`scene/${name}`), make(WindowLayoutComponent)] }),
  );
