import { Button, definePrefab, Layout, make, node } from '@quorvane/stage';
import { localText } from '#assets/kit/localText';
import { callOnTap } from '#assets/kit/merge/callOnTap';
import { picture, sheet } from '#assets/kit/pictures';
import { groupHeader } from '#assets/kit/shop/groupHeader';
import { GrayscaleComponent } from '#scripts/meta/components/GrayscaleComponent';
import { RefreshableShopOfferGroupHeaderComponent } from '#scripts/meta/windows/shop/components/RefreshableShopOfferGroupHeaderComponent';

/** A header with a button that replaces the group's offers for crystals. */
export default definePrefab(() => {
  const price = localText('button', { name: 'price', label: { fontSize: 38, wrap: false } });
  const icon = (path: string, size: number) =>
    node({ name: path, width: size, height: size, components: [picture(path)] });
  const content = node({
    name: 'content',
    y: 7,
    height: 60,
    components: [make(Layout, { type: 'row', resize: 'container', spacingX: 8 })],
    children: [icon('icons/refresh', 50), icon('resources/crystal', 46), price.node],
  });
  const gray = make(GrayscaleComponent);
  const refresh = node({
    name: 'refresh',
    x: 400,
    width: 230,
    height: 88,
    components: [sheet('buttons/green-small'), make(Button, { transition: 'scale' }), gray],
    children: [content],
  });
  gray._grayscaleItems = [refresh];
  const header = groupHeader(
    RefreshableShopOfferGroupHeaderComponent,
    { _refreshButton: refresh.getComponent(Button), _refreshPriceLabel: price.label, _buttonGrayscale: gray },
    [refresh],
  );
  // The width includes the button, so that it doesn't stick out over the next group.
  header.width = 2 * refresh.x + refresh.width;
  callOnTap(refresh, header.getComponent(RefreshableShopOfferGroupHeaderComponent)!, 'handleRefreshClick');
  return header;
});
