import { FooterWindowLayoutComponent } from '@quorvane/playrig';
import { definePrefab, Layout, make, node } from '@quorvane/stage';

/** A row of buttons. */
export default definePrefab(() => {
  const row = node({
    name: 'controls',
    components: [make(Layout, { type: 'row', resize: 'container', spacingX: 40 })],
  });
  return node({
    name: 'footer',
    components: [make(FooterWindowLayoutComponent, { _controlHolder: row })],
    children: [row],
  });
});
