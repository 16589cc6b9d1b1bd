import { Button, definePrefab, Layout, make, node } from '@quorvane/stage';
import { CollectionGameInfoMessageLayoutComponent } from '#scripts/meta/windows/collection/CollectionGameInfoMessageLayoutComponent';
import { CollectionItemDropsLayoutComponent } from '#scripts/meta/windows/shop/components/CollectionItemDropsLayoutComponent';
import { localText } from '../localText';
import { callOnTap } from '../merge/callOnTap';
import { picture, sheet } from '../pictures';

/** Shows what is in a pack of cards, beside the pack. */
const bubble = (Message: typeof CollectionGameInfoMessageLayoutComponent) => {
  const stars = Array.from({ length: 5 }, (_, index) =>
    node({ name: `star${index}`, width: 52, height: 52, components: [picture('icons/star')] }),
  );
  const row = node({
    name: 'stars',
    y: 36,
    height: 52,
    components: [make(Layout, { type: 'row', spacingX: 2, resize: 'container' })],
    children: stars,
  });
  const size = localText('body', {
    name: 'size',
    x: -24,
    y: -28,
    width: 280,
    height: 56,
    label: { fontSize: 36, overflow: 'shrink', wrap: false },
  });
  const sign = node({ name: 'sign', y: 5, scale: 0.9, components: [picture('icons/info')] });
  const face = [picture('buttons/round-blue')];
  const more = node({ name: 'more', x: 144, y: -26, scale: 0.5, components: face, children: [sign] });
  const message = make(Message, { _starsRoot: row, _labelSize: size.label });
  const paper = node({
    name: 'paper',
    x: 230,
    width: 380,
    height: 150,
    components: [sheet('panels/cream'), make(Button, { transition: 'scale' })],
    children: [row, size.node, more],
  });
  const root = node({
    name: 'packInfo',
    opacity: 0,
    active: false,
    components: [message],
    children: [paper],
  });
  callOnTap(paper, message, 'showInfoWindow');
  return root;
};

/** For a pack that an order pays. */
export const packInfo = definePrefab(() => bubble(CollectionGameInfoMessageLayoutComponent));

/** For a pack that the shop sells. */
export const soldPackInfo = definePrefab(() => bubble(CollectionItemDropsLayoutComponent));
