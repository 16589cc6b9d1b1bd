import { EventEmitter } from '@quorvane/corebits';
import { definePrefab, globalEvents, make, node } from '@quorvane/stage';
import { afterEach, expect, test } from 'vitest';
import { GameEvents } from '#scripts/common/GameEvents';
import { config } from '#scripts/configs/config';
import type { PaymentHelper } from '#scripts/payment/PaymentHelper';
import { label } from '../../components/helpers/kit.fixture';
import { ShopExtraOfferGroupHeaderComponent } from '../../windows/shop/components/ShopExtraOfferGroupHeaderComponent';
import { ShopOfferGroupWithHeaderComponent } from '../../windows/shop/components/ShopOfferGroupWithHeaderComponent';
import { ShopWindowLayoutComponent } from '../../windows/shop/components/ShopWindowLayoutComponent';
import type { ShopContext } from '../../windows/shop/content/ShopContext';
import type { ShopOfferGroupContent } from '../../windows/shop/content/ShopWindowContent';
import { ShopWindowContentProvider } from '../../windows/shop/content/ShopWindowContentProvider';
import { openWindows } from '../windows/windows.fixture';
import { ShowShopWindowAction } from './ShowShopWindowAction';

let screen: ReturnType<typeof openWindows>;
afterEach(() => screen.close());

test('a sale that ends while the shop is open takes its title along', async () => {
  const title = label();
  const header = definePrefab(() =>
    node({ components: [make(ShopExtraOfferGroupHeaderComponent, { _extraLabel: title })] }),
  );
  const prefab = definePrefab(() => {
    const _headerRoot = node();
    const group = make(ShopOfferGroupWithHeaderComponent, { _headerRoot });
    return node({ components: [group], children: [_headerRoot] });
  });
  class Shop extends ShopWindowLayoutComponent {
    override initialize(): void {
      super.initialize({ defaultGroup: { prefab, header: { prefab: header } } });
    }
  }
  screen = openWindows({ layouts: { content: () => make(Shop, { _groupsRoot: node() }) } });
  let activeEvents = ['sale'];
  const build = (groupId: string, { activeEvents }: ShopContext) =>
    ({ header: { groupId, extraAmount: 20 * activeEvents.length } }) as unknown as ShopOfferGroupContent;
  const contentProvider = new ShopWindowContentProvider(
    { build: () => ({ activeEvents, data: {} }) as unknown as ShopContext },
    { rubies: { build } },
  );
  const payments = { syncPurchasesOnce() {}, async waitForStore() {} };
  const paymentHelper = Object.assign(new EventEmitter(), payments) as unknown as PaymentHelper;
  const adService = { events: new EventEmitter() };
  await screen.show(
    new ShowShopWindowAction({ ...screen.options, contentProvider, paymentHelper, adService, config }),
  );
  expect(title.node.active).toBe(true);
  activeEvents = [];
  globalEvents.emit(GameEvents.END_GAME_EVENT);
  expect(title.node.active).toBe(false);
});
