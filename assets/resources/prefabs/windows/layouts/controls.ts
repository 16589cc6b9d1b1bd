import { definePrefab, Layout, make, node } from '@quorvane/stage';
import { LocalFooterWindowLayoutComponent } from '#scripts/meta/windows/common/LocalFooterWindowLayoutComponent';

/** A row of buttons. */
export default definePrefab(() => {
  const row = node({
    name: 'controls',
    components: [make(Layout, { type: 'row', resize: 'container', spacingX: 40 })],
  });
  return node({
    name: 'footer',
    components: [make(LocalFooterWindowLayoutComponent, { _controlHolder: row })],
    children: [row],
  });
});
