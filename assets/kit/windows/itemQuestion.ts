import { make, type Node, node } from '@quorvane/stage';
import type { TextKey } from '#assets/locales/TextKey';
import { ConfirmItemSaleWindowLayoutComponent } from '#scripts/meta/windows/item-sale/ConfirmItemSaleWindowLayoutComponent';
import { localText } from '../localText';
import { picture } from '../pictures';
import { filling } from '../place';

/** A merge item with a question about it. `decoration` lies over the item. */
export function itemQuestion(key: TextKey, decoration?: Node): Node {
  const item = node({ name: 'item' });
  const shine = node({ name: 'shine', width: 320, height: 320, components: [picture('board/glow')] });
  const place = node({
    name: 'place',
    y: 56,
    children: decoration ? [shine, item, decoration] : [shine, item],
  });
  const text = localText('body', {
    name: 'question',
    key,
    y: -116,
    width: 780,
    height: 130,
    label: { fontSize: 44, overflow: 'shrink' },
  });
  return node({
    name: 'content',
    components: [filling(), make(ConfirmItemSaleWindowLayoutComponent, { _itemContainer: item })],
    children: [place, text.node],
  });
}
