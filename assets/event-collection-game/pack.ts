import { Button, definePrefab, Layout, make, node } from '@quorvane/stage';
import { albumSkeleton, onColour } from '#assets/kit/album/parts';
import { callOnTap } from '#assets/kit/merge/callOnTap';
import { filling } from '#assets/kit/place';
import { CollectionGamePackOpenWindowLayoutComponent } from '#scripts/meta/windows/collection/CollectionGamePackOpenWindowLayoutComponent';

/** The width of two cards side by side; four cards make two rows. */
const TWO_CARDS = 600;

/** Opens a pack of cards. The whole screen is the button. */
export default definePrefab(() => {
  const [pack, glow] = [albumSkeleton('pack', 'start'), albumSkeleton('glow', 'start')];
  // The window's component sets the type: one row, or a grid for four cards.
  const row = make(Layout, { resize: 'container', spacingX: 48, spacingY: 36 });
  const cards = node({ name: 'cards', y: 30, width: TWO_CARDS, components: [row] });
  const prompt = onColour({ name: 'prompt', key: 'tapToEarn', y: -466, width: 900, height: 84, size: 56 });
  prompt.node.active = false;
  const layout = make(CollectionGamePackOpenWindowLayoutComponent, {
    _pack: pack,
    _glow: glow,
    _cardsRoot: cards,
    _cardsLayout: row,
    _collectText: prompt.node,
  });
  const content = node({
    name: 'content',
    components: [filling(), make(Button), layout],
    children: [
      node({ name: 'glow', components: [glow] }),
      node({ name: 'pack', scale: 1.25, components: [pack] }),
      cards,
      prompt.node,
    ],
  });
  callOnTap(content, layout, 'onClick');
  return content;
});
