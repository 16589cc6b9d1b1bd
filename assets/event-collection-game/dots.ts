import { definePrefab, Layout, make, node } from '@quorvane/stage';
import { picture } from '#assets/kit/pictures';
import { DotsWindowLayoutComponent } from '#scripts/meta/windows/common/DotsWindowLayoutComponent';

const dot = (look: 'page-on' | 'page-off') =>
  definePrefab(() => node({ name: look, width: 36, height: 36, components: [picture(`fields/${look}`)] }));

/** Dots that show which page is open. */
export default definePrefab(() => {
  const row = node({
    name: 'dots',
    height: 36,
    components: [make(Layout, { type: 'row', resize: 'container', spacingX: 6 })],
  });
  const layout = make(DotsWindowLayoutComponent, {
    _dotOn: dot('page-on'),
    _dotOff: dot('page-off'),
    _dotsRoot: row,
  });
  return row.attach(layout);
});
