import { definePrefab, make, node, ProgressBar } from '@quorvane/stage';
import { albumSheet, onColour, touchable } from '#assets/kit/album/parts';
import { bar } from '#assets/kit/bars';
import { callOnTap } from '#assets/kit/merge/callOnTap';
import { picture } from '#assets/kit/pictures';
import { CollectionGameCollectionLayoutComponent } from '#scripts/meta/windows/collection/CollectionGameCollectionLayoutComponent';

/** The cover of a page. Only the overview of the album also shows its progress and marks. */
export default definePrefab(() => {
  const image = node({ name: 'image', y: 30 });
  const plate = node({
    name: 'plate',
    y: -42,
    width: 248,
    height: 60,
    components: [albumSheet('card/plate')],
  });
  const name = onColour({ name: 'name', y: -40, width: 232, height: 54, size: 34 });
  const progress = bar('progress', 'purple', 236);
  progress.y = -102;
  const count = onColour({ name: 'count', key: 'progressValue', y: 1, width: 150, height: 50, size: 36 });
  progress.addChild(count.node);
  const complete = node({ name: 'complete', x: 98, y: 106, components: [picture('marks/ready')] });
  const accent = node({ name: 'accent', x: -112, y: 120, components: [picture('badges/dot')] });
  const layout = make(CollectionGameCollectionLayoutComponent, {
    _imageRoot: image,
    _nameBackground: plate,
    _nameLabel: name.label,
    _progressBar: progress.getComponent(ProgressBar),
    _progressLabel: count.label,
    _completeNode: complete,
    _accentNode: accent,
  });
  const cover = node({
    name: 'page',
    width: 248,
    height: 264,
    components: [...touchable(), layout],
    children: [image, plate, name.node, progress, complete, accent],
  });
  callOnTap(cover, layout, 'onClick');
  return cover;
});
