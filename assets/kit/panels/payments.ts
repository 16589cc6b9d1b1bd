import {
  Button,
  color,
  definePrefab,
  LabelOutline,
  Layout,
  make,
  type Node,
  node,
  type Prefab,
  Sprite,
} from '@quorvane/stage';
import { cardSeasons } from '#scripts/configs/card-collection/CollectionGameConfig';
import type { EventName } from '#scripts/configs/event-games/EventNames';
import type { ResourceName } from '#scripts/configs/general/resourcesEnum';
import { CollectionGameCardTaskRewardViewComponent } from '#scripts/merge-game/panels/orders/CollectionGameCardTaskRewardViewComponent';
import { TaskMergeItemRewardViewComponent } from '#scripts/merge-game/panels/orders/TaskMergeItemRewardViewComponent';
import { TaskResourceRewardViewComponent } from '#scripts/merge-game/panels/orders/TaskResourceRewardViewComponent';
import { localText } from '../localText';
import { callOnTap } from '../merge/callOnTap';
import { picture } from '../pictures';
import { BARK, CREAM } from '../texts';
import { ItemIconComponent } from './ItemIconComponent';
import { packInfo } from './packInfo';

/** What customers pay with; some of it only during an event. */
const RESOURCES: readonly ResourceName[] = [
  'money',
  'snowflake',
  'crystal',
  'energy',
  'cup',
  'experiencePoint',
  'cashDashPoint',
  'boardGameDiceRoll',
  'springBoardGameDiceRoll',
  'summerBoardGameDiceRoll',
  'autumnBoardGameDiceRoll',
  'winterBoardGameDiceRoll',
];

/** The outline of the amount while the order can be handed in: the letters are cream then, on green. */
const OUTLINE_COLOR = color('#28590d');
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
    amount.node.color = BARK;
    amount.node.getComponent(LabelOutline)!.color = OUTLINE_COLOR;
    const root = row([icon, amount.node]);
    return root.attach(
      make(TaskResourceRewardViewComponent, {
        _resourceAmount: amount.label,
        _useCompleteColor: true,
        _completeColor: CREAM,
        _icon: icon,
        _content: root,
      }),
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

/** A pack of cards. A tap on it shows what is inside. */
const pack = definePrefab(() => {
  const { icon, itemIcon } = itemSign();
  const button = make(Button, { transition: 'scale', target: icon });
  // Larger than the picture, so that fingers hit it.
  const reach = node({ name: 'reach', width: 122, height: 104, components: [button] });
  const root = row([node({ name: 'item', width: 56, height: 56, children: [icon, reach] })]);
  const view = make(CollectionGameCardTaskRewardViewComponent, {
    _icon: icon,
    _iconComponent: itemIcon,
    _content: root,
    _button: button,
    _infoMessage: packInfo,
  });
  root.attach(view);
  callOnTap(reach, view, 'showInfoMessage');
  return root;
});

interface Payment {
  key: ResourceName;
  prefab: Prefab;
  /** If set, the prefab is only for what this event adds to an order. */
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
