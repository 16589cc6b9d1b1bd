import { definePrefab, make, node } from '@quorvane/stage';
import { filling } from '#assets/kit/place';
import { CollectionGameSlideshowLayoutComponent } from '#scripts/meta/windows/collection/CollectionGameSlideshowLayoutComponent';

export default definePrefab(() => {
  const slides = node({ name: 'slides', y: 10 });
  const paginator = node({ name: 'paginator', y: -360 });
  const layout = make(CollectionGameSlideshowLayoutComponent, {
    _contentRoot: slides,
    _footerRoot: paginator,
  });
  return node({ name: 'content', components: [filling(), layout], children: [slides, paginator] });
});
