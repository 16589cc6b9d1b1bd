import { definePrefab, Layout, make, node } from '@quorvane/stage';
import { purse } from '#assets/kit/hud/counter';
import { localText } from '#assets/kit/localText';
import { picture } from '#assets/kit/pictures';
import { filling } from '#assets/kit/place';
import { UnlockRoomItemWindowLayoutComponent } from '#scripts/meta/windows/rooms/UnlockRoomItemWindowLayoutComponent';

/** The item on rays, a few words about it, and on the lower edge the ways to pay for it. */
export default definePrefab(() => {
  const rays = node({ name: 'rays', y: 76, scale: 1.15, opacity: 130, components: [picture('board/rays')] });
  const item = node({ name: 'item', y: 76, scale: 2 });
  const lock = node({ name: 'lock', x: 132, y: -14, scale: 1.1, components: [picture('icons/padlock')] });
  const words = localText('body', {
    name: 'words',
    key: 'unlockRoomItemText',
    y: -132,
    width: 780,
    height: 70,
    label: { fontSize: 46, overflow: 'shrink', wrap: false },
  });
  const buttons = node({
    name: 'buttons',
    y: -262,
    height: 128,
    components: [make(Layout, { type: 'row', resize: 'container', spacingX: 36 })],
  });
  const unlock = make(UnlockRoomItemWindowLayoutComponent, { _itemParent: item, _buyButtonRoot: buttons });
  return node({
    name: 'content',
    components: [filling(), unlock],
    children: [rays, item, lock, words.node, buttons, purse('crystal')],
  });
});
