import { definePrefab, Layout, make, node } from '@quorvane/stage';
import { localText } from '#assets/kit/localText';
import { filling } from '#assets/kit/place';
import { UserDataSelectionWindowLayoutComponent } from '#scripts/meta/windows/user-data-selection/UserDataSelectionWindowLayoutComponent';

/** The saved games side by side. */
export default definePrefab(() => {
  const warning = localText('body', {
    name: 'warning',
    key: 'currentProgressWarning',
    y: 238,
    width: 1040,
    height: 90,
    label: { fontSize: 46, overflow: 'shrink' },
  });
  const cards = node({
    name: 'cards',
    y: -44,
    components: [make(Layout, { type: 'row', resize: 'container', spacingX: 24 })],
  });
  return node({
    name: 'content',
    components: [filling(), make(UserDataSelectionWindowLayoutComponent, { _optionsRoot: cards })],
    children: [warning.node, cards],
  });
});
