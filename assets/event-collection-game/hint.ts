import { definePrefab, make } from '@quorvane/stage';
import { HeaderWindowLayoutComponent } from '#scripts/meta/windows/common/HeaderWindowLayoutComponent';
import { onColour } from '../kit/album/parts';

/** A line of text at the lower edge of a window, such as "Tap to close". */
export default definePrefab(() => {
  const words = onColour({ name: 'hint', y: -50, width: 900, height: 70, size: 42 });
  return words.node.attach(make(HeaderWindowLayoutComponent, { _title: words.label }));
});
