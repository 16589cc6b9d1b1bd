import { definePrefab, make, node } from '@quorvane/stage';
import { CollectionGameSlideshowSlideLayoutComponent } from '#scripts/meta/windows/collection/CollectionGameSlideshowSlideLayoutComponent';

export default definePrefab(() => {
  const header = node({ name: 'header', y: 410 });
  const content = node({ name: 'content' });
  const layout = make(CollectionGameSlideshowSlideLayoutComponent, {
    _headerRoot: header,
    _contentRoot: content,
  });
  return node({ name: 'slide', components: [layout], children: [content, header] });
});
