import { type Component, make, type Node } from '@quorvane/stage';
import { shopOpenInterfaceMergeComponent } from '#scripts/legacy/components/interface/buttons/shopOpenInterfaceMergeComponent';
import { AvailableDailyDealIndicator } from '#scripts/meta/components/attention-indicators/AvailableDailyDealIndicator';
import { alertSign } from './eventButton';
import { roundButton } from './roundButton';

/** Opens the shop, and shows when the free daily deal is waiting there. */
export function shopButton(...place: readonly Component[]): Node {
  const alert = alertSign();
  return roundButton('shop', {
    paint: 'purple',
    icon: 'cart',
    handler: 'onClick',
    control: make(shopOpenInterfaceMergeComponent),
    components: [make(AvailableDailyDealIndicator, { _indicator: alert }), ...place],
    children: [alert],
  });
}
