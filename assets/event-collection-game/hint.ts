import { definePrefab, make } from '@quorvane/stage';
import { HeaderWindowLayoutComponent } from '#scripts/meta/windows/common/HeaderWindowLayoutComponent';
import { onColour } from '../kit/album/parts';

/** A quiet line at the lower edge. */
export default definePrefab(() => {
  const words = onColour({ name: 'hint', y: -50, width: 900, height: 70, size: 42 });
  return words.node.attach(make(HeaderWindowLayoutComponent, { _title: words.label }));
});
