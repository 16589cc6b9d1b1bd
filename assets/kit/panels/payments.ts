import { definePrefab, Layout, make, type Node, node, type Prefab, Sprite } from '@quorvane/stage';
import type { ResourceName } from '#scripts/configs/general/resourcesEnum';
import { TaskMergeItemRewardViewComponent } from '#scripts/merge-game/panels/orders/TaskMergeItemRewardViewComponent';
import { TaskResourceRewardViewComponent } from '#scripts/merge-game/panels/orders/TaskResourceRewardViewComponent';
import { localText } from '../localText';
import { picture } from '../pictures';
import { ItemIconComponent } from './ItemIconComponent';

/** What customers pay with; some of it only during an event. */
const RESOURCES: readonly ResourceName[] = [
  ...(['money', 'crystal', 'energy', 'cup', 'experiencePoint', 'cashDashPoint'] as const),
  ...(['boardGameDiceRoll', 'springBoardGameDiceRoll', 'summerBoardGameDiceRoll'] as const),
  ...(['autumnBoardGameDiceRoll', 'winterBoardGameDiceRoll'] as const),
];

const SIZE = { width: 48, height: 48 };

const row = (children: Node[]): Node =>
  node({
    name: 'payment',
    height: 60,
    components: [make(Layout, { type: 'row', spacingX: 2, resize: 'container' })],
    children,
  });

const resource = (name: ResourceName): Prefab =>
  definePrefab(() => {
    const icon = node({ name: 'icon', ...SIZE, components: [picture(`resources/${name}`)] });
    const amount = localText('amount', { name: 'amount', label: { fontSize: 36, wrap: false } });
    const root = row([icon, amount.node]);
    return root.attach(
      make(TaskResourceRewardViewComponent, { _resourceAmount: amount.label, _icon: icon, _content: root }),
    );
  });

const item = definePrefab(() => {
  const sprite = make(Sprite);
  const itemIcon = make(ItemIconComponent, { _iconSprite: sprite });
  const icon = node({ name: 'icon', width: 56, height: 56, components: [sprite, itemIcon] });
  const root = row([node({ name: 'item', width: 56, height: 56, children: [icon] })]);
  return root.attach(
    make(TaskMergeItemRewardViewComponent, { _icon: icon, _iconComponent: itemIcon, _content: root }),
  );
});

/** By the resource's name. */
export const payments: readonly (readonly [ResourceName, Prefab])[] = [
  ...RESOURCES.map((name) => [name, resource(name)] as const),
  ['mergeItem', item],
];
