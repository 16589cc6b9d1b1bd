import { definePrefab, instantiate, make, Skeleton } from '@quorvane/stage';
import { WebViewComponent } from '#scripts/merge-game/presentation/marks/web';
import plain from '../web';

/**
 * Lies over an item until something merges with it or the player pays crystals to free it. The carton is the
 * box that bursts when such an item comes out of it.
 */
export default definePrefab(() => {
  const web = instantiate(plain);
  const [_webAnimation, _boxAnimation] = ['web', 'carton'].map(
    (name) => web.child(name)?.getComponent(Skeleton) ?? null,
  );
  web.active = false;
  return web.attach(make(WebViewComponent, { _webAnimation, _boxAnimation, _webNode: _webAnimation?.node }));
});
