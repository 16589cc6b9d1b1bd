import { definePrefab, make } from '@quorvane/stage';
import { onColour } from '#assets/kit/album/parts';
import { HeaderWindowLayoutComponent } from '#scripts/meta/windows/common/HeaderWindowLayoutComponent';

/** A line of text at the lower edge of a window, such as "Tap to close". */
export default definePrefab(() => {
  const words = onColour({ name: 'hint', y: -50, width: 900, height: 70, size: 42 });
  return words.node.attach(make(HeaderWindowLayoutComponent, { _title: words.label }));
});
