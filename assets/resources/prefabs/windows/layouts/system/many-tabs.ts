import { definePrefab, make, node } from '@quorvane/stage';
import { localText } from '#assets/kit/localText';
import { filling } from '#assets/kit/place';
import { ManyTabsWindowLayoutComponent } from '#scripts/meta/windows/system/ManyTabsWindowLayoutComponent';

/** Says that the game is also open somewhere else. */
export default definePrefab(() => {
  const text = localText('body', {
    name: 'text',
    width: 800,
    height: 300,
    label: { overflow: 'shrink' },
  });
  return node({
    name: 'content',
    components: [filling(), make(ManyTabsWindowLayoutComponent, { _textLabel: text.label })],
    children: [text.node],
  });
});
