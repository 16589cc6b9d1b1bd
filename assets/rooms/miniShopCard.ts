import { Button, definePrefab, make, type Node, node } from '@quorvane/stage';
import { callOnTap } from '#assets/kit/merge/callOnTap';
import { picture, sheet } from '#assets/kit/pictures';
import { miniShopItemCardMetaComponent } from '#scripts/legacy/components/meta/items/miniShopItemCardMetaComponent';
import { FitPicture } from './FitPicture';

/** The size of the largest part, which is the green edge of a chosen card. */
const CARD = { width: 360, height: 264 };
const EDGE = 14;
/** The space between two cards: each includes half of it on either side. */
const GAP = 20;
/** How far a chosen card rises. */
const RISE = 16;

export const miniShopCard = definePrefab(() => {
  const inside = { width: CARD.width - 2 * EDGE, height: CARD.height - 2 * EDGE };
  const itemParent = node({ name: 'picture', width: 300, height: 204, components: [make(FitPicture)] });
  const paper = (name: string): Node => node({ name, ...inside, components: [sheet('panels/blue')] });
  const selected = node({
    name: 'selected',
    active: false,
    ...CARD,
    components: [sheet('buttons/green')],
    children: [paper('inside')],
  });
  const lockedBg = node({
    name: 'lockedBg',
    active: false,
    ...inside,
    opacity: 90,
    components: [sheet('panels/dark')],
  });
  const corner = { x: CARD.width / 2 - 46, y: 42 - CARD.height / 2 };
  const mark = (name: string, path: string) =>
    node({ name, active: false, ...corner, components: [picture(path)] });
  // What the player only tries has no tick.
  const [inUse, locked] = [mark('inUse', 'marks/ready'), mark('locked', 'marks/lock')];
  const parts = node({
    name: 'card',
    children: [paper('paper'), selected, lockedBg, itemParent, inUse, locked],
  });
  const card = make(miniShopItemCardMetaComponent, {
    itemParent,
    selected,
    lockedBg,
    inUse,
    locked,
    rising: parts,
    rise: RISE,
  });
  const root = node({
    name: 'card',
    width: CARD.width + GAP,
    height: CARD.height,
    components: [make(Button, { transition: 'scale' }), card],
    children: [parts],
  });
  callOnTap(root, card, 'onClick');
  return root;
});
