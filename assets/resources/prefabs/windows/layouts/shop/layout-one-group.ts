import { definePrefab, Layout, make, node } from '@quorvane/stage';
import { AlignNodeToContentSize } from '#scripts/meta/components/AlignNodeToContentSize';
import { ShopWindowLayoutComponent } from '#scripts/meta/windows/shop/components/ShopWindowLayoutComponent';
import { filling } from '../../../../../kit/place';
import { FitGroupComponent } from '../../../../../kit/shop/FitGroupComponent';

/** The one thing that a window is about, in its middle. */
export default definePrefab(() => {
  const groups = node({
    name: 'groups',
    components: [
      make(Layout, { type: 'row', resize: 'container' }),
      make(AlignNodeToContentSize, { isAlignWidth: false }),
      make(FitGroupComponent),
    ],
  });
  const layout = make(ShopWindowLayoutComponent, { _groupsRoot: groups });
  return node({ name: 'shop', components: [filling(), layout], children: [groups] });
});
