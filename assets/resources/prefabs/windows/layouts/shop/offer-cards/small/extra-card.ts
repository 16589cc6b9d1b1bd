import { StrikethroughTextComponent } from '@quorvane/playrig';
import { definePrefab, type Label, make } from '@quorvane/stage';
import { EventIds } from '#scripts/configs/event-games/EventIds';
import {
  ExtraOfferPropeties,
  ShopExtraOfferCardComponent,
} from '#scripts/meta/windows/shop/components/ShopExtraOfferCardComponent';
import { localText } from '../../../../../../../kit/localText';
import { offerCard } from '../../../../../../../kit/shop/offerCard';
import { SMALL_CARD } from '../../../../../../../kit/shop/smallCard';

const EVENTS = [EventIds.hardCurrency20Extra, EventIds.hardCurrency50Extra];

/** Shows how much there would be without the event, struck out. */
export default definePrefab(() => {
  const old = localText('amount', {
    name: 'oldAmount',
    y: SMALL_CARD.height / 2 - 122,
    active: false,
    label: { fontSize: 34, wrap: false },
  });
  old.node.attach(make(StrikethroughTextComponent, { _targetLabel: old.node.getComponent<Label>('Label') }));
  const _extraOfferProperties = EVENTS.map((id) => new ExtraOfferPropeties(id, old.label, [old.node]));
  return offerCard(SMALL_CARD, ShopExtraOfferCardComponent, {
    fields: { _extraOfferProperties },
    children: [old.node],
  });
});
