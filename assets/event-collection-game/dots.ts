import { definePrefab, Layout, make, node, type Prefab, Sprite } from '@quorvane/stage';
import { frameOf } from '#assets/kit/pictures';
import { DotsWindowLayoutComponent } from '#scripts/meta/windows/common/DotsWindowLayoutComponent';

/** Looks up the picture before the first dot is built, so that it loads together with `dots`. */
function dot(look: 'page-on' | 'page-off'): Prefab {
  const spriteFrame = frameOf(`fields/${look}`);
  return definePrefab(() =>
    node({ name: look, width: 36, height: 36, components: [make(Sprite, { spriteFrame })] }),
  );
}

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
