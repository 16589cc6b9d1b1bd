import { definePrefab, Layout, make, node, Sprite, SpriteFrame, Texture } from '@quorvane/stage';
import { afterEach, beforeEach, describe, expect, it } from 'vitest';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import {
  CompositeRewardRequestHandler,
  RawRewardRequestHandler,
  RewardManager,
} from '#scripts/reward-manager/RewardManager';
import { RewardsList } from '#scripts/rewards-list/RewardsList';
import { createTestScene, label } from './helpers/kit.fixture';
import { ResourceIconComponent } from './ResourceIconComponent';
import { ResourceIconMode } from './ResourceIconMode';
import { ResourceIconNode } from './ResourceIconNode';
import { RewardsSetComponent } from './RewardsSetComponent';

const { money, crystal, energy, mergeItem } = resourcesEnum;
const picture = new SpriteFrame(new Texture(8, 8));
const forms = ['coin', 'coins', 'lots'];

let kit: ReturnType<typeof createTestScene>;
beforeEach(() => {
  kit = createTestScene({
    metaHelper: { getMergeItemView: () => picture },
    languageHelper: {
      get: (key: string) => (key === 'moneyPlural' ? forms : ''),
      pluralize: (n: number, [one, few, many]: string[]) => (n === 1 ? one : n < 5 ? few : many),
    },
  });
});
afterEach(() => kit.close());

function anIcon(fields: Partial<ResourceIconComponent> = {}): ResourceIconComponent {
  const nodes = [money, crystal, mergeItem].map(
    (resource) =>
      new ResourceIconNode({ resource, node: node({ name: String(resource), components: [make(Sprite)] }) }),
  );
  const [amount, name] = [label('amount'), label('name')];
  const icon = make(ResourceIconComponent, {
    _resourceIconNodes: nodes,
    _amountLabel: amount,
    _resourceNameLabel: name,
    ...fields,
  });
  node({ components: [icon], children: [...nodes.map((entry) => entry.node!), amount.node, name.node] });
  return kit.add(icon);
}
const shown = (icon: ResourceIconComponent): string[] =>
  icon.node.children.filter(({ active }) => active).map(({ name }) => name);
const textOf = (part: unknown): string => (part as { text: string }).text;

describe('the icon of a reward', () => {
  it('shows what it is, how much of it and its name', () => {
    const icon = anIcon();
    // The second entry is for crystals, which are now shown in thousands.
    icon._resourceIconNodes[1]!.amountDivider = 1000;
    icon.setReward({ type: crystal, amount: 1500 });
    expect(textOf(icon._amountLabel)).toBe('x1');
    icon.setReward({ type: money, amount: 3 });
    expect(shown(icon)).toEqual([String(money), 'amount', 'name']);
    expect([textOf(icon._amountLabel), textOf(icon.resourceNameLabel)]).toEqual(['x3', '3 coins']);
    icon.setReward({ type: mergeItem, amount: 1, mergeItemId: 1 });
    expect(icon.getIconNode()!.getComponent(Sprite)!.spriteFrame).toBe(picture);
    // Energy has no entry, and an amount of 0 is hidden.
    icon.setReward({ type: energy, amount: 0 });
    expect([icon.getIconNode(), shown(icon), textOf(icon._amountLabel)]).toEqual([null, ['name'], 'x0']);
  });

  it.each<[string, Partial<ResourceIconComponent>, number]>([
    ['+21 lots', { _isPluralStringAmount: true }, 21],
    ['1500', { _simpleNumberForResources: true }, 1500],
    // Only the amount is filled in.
    ['1500 {1}', { amountFormat: '{0} {1}' }, 1500],
  ])('writes "%s"', (text, fields, amount) => {
    const icon = anIcon(fields);
    icon.setReward({ type: money, amount });
    expect(textOf(icon._amountLabel)).toBe(text);
  });

  it('can say that something is sent or asked for instead', () => {
    const [send, request] = [node(), node()];
    const icon = anIcon({ _sendIconNode: send, _requestIconNode: request });
    icon.mode = ResourceIconMode.Send;
    expect([send.active, request.active, shown(icon).includes('amount')]).toEqual([true, false, false]);
  });
});

it('the spacing of a row of rewards is that of the layout beside it, wherever its icons are', () => {
  const [own, icons] = [make(Layout), make(Layout)];
  const set = make(RewardsSetComponent, { _layout: icons });
  node({ components: [own, set], children: [node({ components: [icons] })] });
  set.setSpacingX(8);
  expect([own.spacingX, icons.spacingX]).toEqual([8, 0]);
});

it('a row of rewards hands out its icons for animation, and keeps old ones until it is destroyed', () => {
  const icons = definePrefab(() => node({ width: 50, components: [make(ResourceIconComponent)] }));
  const row = make(Layout, { type: 'row', resize: 'container' });
  const set = kit.add(make(RewardsSetComponent, { _layout: row, _rewardPrefab: icons, scale: 0.5 }), row);
  set.setReward([{ type: money, amount: 1 }]);
  const [first] = set.getRewardNodes();
  set.setReward([
    { type: money, amount: 5 },
    { type: crystal, amount: 2 },
  ]);
  kit.stage.advance(0);
  // The layout ignores the icons' scale. The replaced icon may still be flying to a counter.
  expect([row.node.children.length, row.node.width, first!.isValid]).toEqual([2, 100, true]);
  expect(set.getAnimatedRewards()).toEqual([
    { type: money, amount: 5, animatedNode: set.getRewardNodes()[0], isPrioritized: true },
    { type: crystal, amount: 2, animatedNode: set.getRewardNodes()[1], isPrioritized: true },
  ]);
  set.node.destroy();
  expect(first!.isValid).toBe(false);
});

it('rewards are found by request and by place', () => {
  const list = Object.freeze([{ type: money, amount: 1 } as const]);
  const manager = new RewardManager(
    new CompositeRewardRequestHandler([
      // Added first and removed at the end, as each handler gets the previous one's result.
      { handle: (_, rewards) => [...rewards, { type: energy, amount: 9 }] },
      new RawRewardRequestHandler({ type: 'Raw' }),
      { handle: (_, rewards) => rewards.filter(({ type }) => type !== energy) },
    ]),
  );
  expect([manager.get({ type: 'Raw', reward: list }), manager.get({ type: 'Other' })]).toEqual([list, []]);

  const places = new RewardsList([
    { place: 1, reward: 'gold' },
    { place: [2, 3], reward: 'silver' },
  ]);
  expect([1, 2, 3, 4].map((place) => places.getReward(place))).toEqual(['gold', 'silver', 'silver', null]);
});
