import { definePrefab, make, node } from '@quorvane/stage';
import { picture } from '#assets/kit/pictures';
import { DotComponent } from '#scripts/meta/windows/collection/CollectionGameSlideshowPaginatorLayoutComponent';

export default definePrefab(() => {
  const active = node({ name: 'dot-active', active: false, components: [picture('fields/page-on')] });
  const idle = node({ name: 'dot-idle', components: [picture('fields/page-off')] });
  return node({
    name: 'dot',
    width: 36,
    height: 36,
    components: [make(DotComponent, { _dotActive: active, _dotIdle: idle })],
    children: [active, idle],
  });
});
