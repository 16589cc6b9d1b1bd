import { definePrefab, getAsset, Label, make, node, Skeleton, SkeletonData } from '@quorvane/stage';
import { localText } from '#assets/kit/localText';
import { picture } from '#assets/kit/pictures';
import { BackdropLoaderComponent } from '#scripts/meta/components/loaders/BackdropLoaderComponent';
import { SpinnerProgressComponent } from '#scripts/meta/components/loaders/SpinnerProgressComponent';

/** A cat and a spinner with the percentage, shown while a window loads. */
export default definePrefab(() => {
  const wheel = node({ name: 'spinner', scale: 2, components: [picture('buttons/spinner')] });
  const { node: percent } = localText('amount', { name: 'progress', label: { fontSize: 44, wrap: false } });
  const progress = make(SpinnerProgressComponent, {
    _spinnerNode: wheel,
    _progressLabel: percent.getComponent(Label),
  });
  const skeletonData = getAsset(SkeletonData, 'resources/ui/skeletons/loaderCat');
  const cat = make(Skeleton, { skeletonData, defaultAnimation: 'catIdle' });
  const loader = node({
    name: 'loader',
    components: [progress],
    children: [wheel, percent, node({ name: 'catSpine', y: 96, components: [cat] })],
  });
  return node({
    name: 'backdrop-cat-loader',
    group: 'topCamera',
    components: [
      make(BackdropLoaderComponent, { _loaderNode: loader, _progressComponent: progress, _spine: cat }),
    ],
    children: [loader],
  });
});
