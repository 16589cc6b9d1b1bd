import { Button, definePrefab, getAsset, instantiateFrom, make, node, Prefab, Sprite } from '@quorvane/stage';
import { localText } from '#assets/kit/localText';
import { callOnTap } from '#assets/kit/merge/callOnTap';
import { picture, sheet } from '#assets/kit/pictures';
import { showRaw } from '#scripts/common/LocalisedLabel';
import { RewardsSetComponent } from '#scripts/meta/components/RewardsSetComponent';
import { TargetComponent } from '#scripts/meta/components/TargetComponent';
import { MergeItemLineCardComponent } from '#scripts/meta/windows/merge-item-line/MergeItemLineCardComponent';

const CARD = { width: 152, height: 156 };
const PICTURE = 118;

/** A step of the line. An arrow leads to the next one. */
export default definePrefab(() => {
  const sprite = make(Sprite);
  const item = node({ name: 'picture', width: PICTURE, height: PICTURE, components: [sprite] });
  const unknown = localText('amount', {
    name: 'unknown',
    opacity: 150,
    label: { fontSize: 80, wrap: false },
  });
  const closed = node({ name: 'closed', children: [unknown.node] });
  showRaw(unknown.label, '?');
  const selection = node({
    name: 'selection',
    width: CARD.width + 14,
    height: CARD.height + 14,
    active: false,
    components: [picture('board/selection')],
  });
  const arrow = node({
    name: 'arrow',
    x: CARD.width / 2 + 6,
    width: 40,
    height: 40,
    components: [picture('icons/forward')],
  });
  const number = localText('button', { name: 'number', y: 2, label: { fontSize: 30, wrap: false } });
  const position = node({
    name: 'position',
    x: 18 - CARD.width / 2,
    y: CARD.height / 2 - 18,
    width: 68,
    height: 68,
    scale: 1.1,
    components: [sheet('badges/blue')],
    children: [number.node],
  });
  const rewards = instantiateFrom('resources/prefabs/interface/rewards');
  // The price stands below the rewards.
  Object.assign(rewards, { x: 46, y: 32, active: false });
  rewards.getComponent(RewardsSetComponent)!._rewardPrefab = getAsset(
    Prefab,
    'resources/prefabs/windows/layouts/merge-item-line/line-reward',
  );
  const last = node({
    name: 'lastReward',
    x: 48,
    y: 42,
    scale: 0.75,
    active: false,
    components: [picture('icons/gift')],
  });
  const buy = node({ name: 'buy', y: 28 - CARD.height / 2, scale: 0.6 });
  const button = make(Button, { transition: 'scale', interactable: false });
  const target = make(TargetComponent);
  const card = make(MergeItemLineCardComponent, {
    _sprite: sprite,
    _closedItem: closed,
    _selection: selection,
    _arrow: arrow,
    _positionLabel: number.label,
    _button: button,
    _rewardsSetNode: rewards,
    _lastItemReward: last,
    _buyButtonHolder: buy,
    _target: target,
  });
  const root = node({
    name: 'step',
    ...CARD,
    components: [sheet('panels/cream'), button, target, card],
    children: [selection, item, closed, arrow, position, rewards, last, buy],
  });
  callOnTap(root, card, 'handleClick');
  return root;
});
