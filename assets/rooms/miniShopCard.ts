import { Button, ClickHandler, definePrefab, make, type Node, node } from '@quorvane/stage';
import { miniShopItemCardMetaComponent } from '#scripts/legacy/components/meta/items/miniShopItemCardMetaComponent';
import { picture, sheet } from '../kit/pictures';

const WIDTH = 196;
const HEIGHT = 190;
/** The strip cuts off half of the gap at both of its ends. */
const GAP = 20;
/** Around the chosen one. */
const FRAME = 10;

export const miniShopCard = definePrefab(() => {
  const itemParent = node({ name: 'picture', scale: 0.95 });
  const paper = (name: string, edge: number): Node =>
    node({
      name,
      width: WIDTH - GAP - 2 * edge,
      height: HEIGHT - 2 * edge,
      components: [sheet('panels/cream')],
    });
  const selected = node({
    name: 'selected',
    active: false,
    width: WIDTH - GAP + 4,
    height: HEIGHT + 4,
    components: [sheet('buttons/green')],
    children: [
      paper('inside', FRAME),
      node({ name: 'chosen', x: 62, y: 68, scale: 0.62, components: [picture('marks/ready')] }),
    ],
  });
  const lockedBg = node({
    name: 'lockedBg',
    active: false,
    width: WIDTH - GAP,
    height: HEIGHT,
    opacity: 90,
    components: [sheet('panels/dark')],
  });
  const mark = (name: string, path: string) =>
    node({ name, active: false, x: 60, y: -66, scale: 0.8, components: [picture(path)] });
  const [inUse, locked] = [mark('inUse', 'marks/ready'), mark('locked', 'marks/lock')];
  const card = make(miniShopItemCardMetaComponent, { itemParent, selected, lockedBg, inUse, locked });
  const button = make(Button, { transition: 'scale' });
  const root = node({
    name: 'card',
    width: WIDTH,
    height: HEIGHT,
    components: [button, card],
    children: [paper('paper', 0), selected, lockedBg, itemParent, inUse, locked],
  });
  const handler = { target: root, component: 'miniShopItemCardMetaComponent', handler: 'onClick' };
  button.clickEvents = [new ClickHandler(handler)];
  return root;
});
