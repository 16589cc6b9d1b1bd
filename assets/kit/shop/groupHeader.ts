import { color, LabelOutline, Layout, make, type Node, node } from '@quorvane/stage';
import { CountdownTimerComponent } from '#scripts/meta/components/CountdownTimerComponent';
import { ShopOfferGroupHeaderComponent } from '#scripts/meta/windows/shop/components/ShopOfferGroupHeaderComponent';
import { localText } from '../localText';
import { picture, sheet } from '../pictures';

/** A ribbon with the group's name, and the time until its offers change. */
export function groupHeader(
  Header: typeof ShopOfferGroupHeaderComponent = ShopOfferGroupHeaderComponent,
  fields: object = {},
  extra: readonly Node[] = [],
): Node {
  const title = localText('button', {
    name: 'title',
    y: 8,
    width: 376,
    height: 62,
    label: { fontSize: 44, overflow: 'shrink', wrap: false },
  });
  title.node.getComponent(LabelOutline)!.color = color('#0f4a4a');
  const ribbon = node({
    name: 'ribbon',
    width: 540,
    height: 104,
    components: [sheet('ribbons/teal')],
    children: [title.node],
  });
  const left = localText('button', { name: 'left', label: { fontSize: 38, wrap: false } });
  const clock = node({
    name: 'clock',
    y: -54,
    height: 58,
    active: false,
    components: [
      sheet('counters/pill'),
      make(Layout, { type: 'row', resize: 'container', spacingX: 8, paddingLeft: 18, paddingRight: 22 }),
      make(CountdownTimerComponent, { _label: left.label }),
    ],
    children: [
      node({ name: 'icon', width: 44, height: 44, components: [picture('icons/clock')] }),
      left.node,
    ],
  });
  const _timer = clock.getComponent(CountdownTimerComponent);
  return node({
    name: 'header',
    width: 540,
    height: 110,
    components: [make(Header, { _label: title.label, _timer, ...fields })],
    children: [ribbon, clock, ...extra],
  });
}
