import { StrikethroughTextComponent } from '@quorvane/playrig';
import { type Label, make, type Node } from '@quorvane/stage';
import { EventIds } from '#scripts/configs/event-games/EventIds';
import {
  ExtraOfferPropeties,
  ShopExtraOfferCardComponent,
} from '#scripts/meta/windows/shop/components/ShopExtraOfferCardComponent';
import { localText } from '../localText';
import { offerCard } from './offerCard';

const EVENTS = [EventIds.hardCurrency20Extra, EventIds.hardCurrency50Extra];

/** The card of an offer that gives more during some events. It then also shows the old amount, struck out. */
export function extraCard(look: Parameters<typeof offerCard>[0], children: readonly Node[] = []): Node {
  const old = localText('body', {
    name: 'oldAmount',
    opacity: 153,
    y: look.height / 2 - 1.8 * look.fontSize,
    active: false,
    label: { fontSize: 44, wrap: false },
  });
  old.node.attach(make(StrikethroughTextComponent, { _targetLabel: old.node.getComponent<Label>('Label') }));
  const _extraOfferProperties = EVENTS.map((id) => new ExtraOfferPropeties(id, old.label, [old.node]));
  return offerCard(look, ShopExtraOfferCardComponent, {
    fields: { _extraOfferProperties },
    children: [old.node, ...children],
  });
}
