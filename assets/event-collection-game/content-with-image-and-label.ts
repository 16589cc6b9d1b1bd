import { definePrefab, make, node } from '@quorvane/stage';
import { onColour } from '#assets/kit/album/parts';
import { filling } from '#assets/kit/place';
import { CollectionGameInfoWithImageLayoutComponent } from '#scripts/meta/windows/collection/CollectionGameInfoWithImageLayoutComponent';

/** Announces the start or the end of a season: a picture above a text. */
export default definePrefab(() => {
  const image = node({ name: 'image', y: 110 });
  const message = onColour({ name: 'message', y: -220, width: 1300, height: 150, size: 50, wrap: true });
  const layout = make(CollectionGameInfoWithImageLayoutComponent, {
    _imageRoot: image,
    _messageLabel: message.label,
  });
  return node({ name: 'content', components: [filling(), layout], children: [image, message.node] });
});
