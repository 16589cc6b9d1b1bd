import { Button, definePrefab, Layout, make, type Node, node, type Prefab, Sprite } from '@quorvane/stage';
import { cardSeasons } from '#scripts/configs/card-collection/CollectionGameConfig';
import type { EventName } from '#scripts/configs/event-games/EventNames';
import type { ResourceName } from '#scripts/configs/general/resourcesEnum';
import { CollectionGameCardTaskRewardViewComponent } from '#scripts/merge-game/panels/orders/CollectionGameCardTaskRewardViewComponent';
import { TaskMergeItemRewardViewComponent } from '#scripts/merge-game/panels/orders/TaskMergeItemRewardViewComponent';
import { TaskResourceRewardViewComponent } from '#scripts/merge-game/panels/orders/TaskResourceRewardViewComponent';
import { CollectionGameInfoMessageLayoutComponent } from '#scripts/meta/windows/collection/CollectionGameInfoMessageLayoutComponent';
import { localText } from '../localText';
import { callOnTap } from '../merge/callOnTap';
import { picture, sheet } from '../pictures';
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

function itemSign() {
  const sprite = make(Sprite);
  const itemIcon = make(ItemIconComponent, { _iconSprite: sprite });
  return { itemIcon, icon: node({ name: 'icon', width: 56, height: 56, components: [sprite, itemIcon] }) };
}

const item = definePrefab(() => {
  const { icon, itemIcon } = itemSign();
  const root = row([node({ name: 'item', width: 56, height: 56, children: [icon] })]);
  return root.attach(
    make(TaskMergeItemRewardViewComponent, { _icon: icon, _iconComponent: itemIcon, _content: root }),
  );
});

/** Tells beside the order what is in a pack of cards. */
const packInfo = definePrefab(() => {
  const stars = Array.from({ length: 5 }, (_, index) =>
    node({ name: `star${index}`, width: 52, height: 52, components: [picture('icons/star')] }),
  );
  const row = node({
    ...{ name: 'stars', y: 36, height: 52 },
    components: [make(Layout, { type: 'row', spacingX: 2, resize: 'container' })],
    children: stars,
  });
  const size = localText('body', {
    ...{ name: 'size', x: -24, y: -28, width: 280, height: 56 },
    label: { fontSize: 36, overflow: 'shrink', wrap: false },
  });
  const more = node({ name: 'more', x: 142, y: -28, scale: 0.6, components: [picture('icons/info')] });
  const message = make(CollectionGameInfoMessageLayoutComponent, { _starsRoot: row, _labelSize: size.label });
  const paper = node({
    ...{ name: 'paper', x: 230, width: 380, height: 150 },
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
});

const pack = definePrefab(() => {
  const { icon, itemIcon } = itemSign();
  const root = row([node({ name: 'item', width: 56, height: 56, children: [icon] })]);
  const button = make(Button, { transition: 'scale' });
  const view = make(CollectionGameCardTaskRewardViewComponent, {
    ...{ _icon: icon, _iconComponent: itemIcon, _content: root, _button: button, _infoMessage: packInfo },
  });
  root.attach(button).attach(view);
  callOnTap(root, view, 'showInfoMessage');
  return root;
});

interface Payment {
  /** The resource's name. */
  key: ResourceName;
  prefab: Prefab;
  /** Looks like this only when it is paid for the event. */
  event?: EventName;
}

export const payments: readonly Payment[] = [
  ...RESOURCES.map((key) => ({ key, prefab: resource(key) })),
  { key: 'mergeItem', prefab: item },
  ...Object.values(cardSeasons).map(({ eventName: event }) => ({
    key: 'mergeItem' as const,
    prefab: pack,
    event,
  })),
];
