import { definePrefab, getAsset, Layout, make, node, Prefab } from '@quorvane/stage';
import { arrow } from '#assets/kit/album/arrow';
import { callOnTap } from '#assets/kit/merge/callOnTap';
import { CollectionGameSlideshowPaginatorLayoutComponent } from '#scripts/meta/windows/collection/CollectionGameSlideshowPaginatorLayoutComponent';

export default definePrefab(() => {
  const dots = node({
    name: 'dots',
    height: 36,
    components: [make(Layout, { type: 'row', resize: 'container', spacingX: 14 })],
  });
  const [left, right] = [arrow('back', -170), arrow('forward', 170)];
  const layout = make(CollectionGameSlideshowPaginatorLayoutComponent, {
    _arrowLeft: left,
    _arrowRight: right,
    _dotsRoot: dots,
    _dotPrefab: getAsset(Prefab, 'event-collection-game/dot'),
  });
  const paginator = node({ name: 'paginator', components: [layout], children: [left, dots, right] });
  callOnTap(left, layout, 'emitPrev');
  callOnTap(right, layout, 'emitNext');
  return paginator;
});
