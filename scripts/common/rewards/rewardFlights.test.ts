import { Button, definePrefab, errorHook, globalEvents, make, type Node, node } from '@quorvane/stage';
import { Entity, MultipleResourcesComponent, RenderComponent, type State } from '@quorvane/tesselix/engine';
import {
  PrefabFactory,
  RewardAnimationCreator,
  RewardSpillCollectAnimationCreator,
} from '@quorvane/tesselix/view';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import {
  CardRewardFlyAnimation,
  RewardFlyAnimation,
  type RewardFlyOptions,
} from '#scripts/animations/RewardFlyAnimation';
import { StorageViewAnimation } from '#scripts/animations/StorageViewAnimation';
import { interfaceItemComponent } from '#scripts/legacy/components/interface/items/interfaceItemComponent';
import { StorageViewComponent } from '#scripts/merge-game/panels/storage/StorageViewComponent';
import { createTestScene } from '#scripts/meta/components/helpers/kit.fixture';
import { ResourceIconComponent } from '#scripts/meta/components/ResourceIconComponent';
import { ResourceIconNode } from '#scripts/meta/components/ResourceIconNode';
import { RewardNodeGenerator } from '#scripts/meta/components/RewardNodeGenerator';
import { RewardAnimationHandler } from './RewardAnimationHandler';
import {
  CompositeRewardTargetAnimationFactory,
  DefaultRewardTargetAnimationFactory,
  ResourceRewardTargetAnimationFactory,
} from './RewardTargetAnimationFactory';
import { LocalRewardAnimationBuilder, TapRewardAnimationBuilder } from './rewardAnimationBuilders';
import { RewardMergeGameKeyResolver, RewardTargetResolver } from './rewardTargets';

const [MONEY, ENERGY, MERGE_ITEM] = [1, 3, 6];

let kit: ReturnType<typeof createTestScene>;
let counter: Node;
/**
 * The events so far: `true` pauses the counters, `false` lets them go on, and 'mergeManager:updateState'
 * makes the board's scene check what is due.
 */
let notices: unknown[];
beforeEach(() => {
  kit = createTestScene({ metaHelper: { getMergeItemView: () => null } });
  counter = node({ x: 400, y: 300 });
  kit.stage.canvas.addChild(node({ x: 100, children: [counter] }));
  notices = [];
  for (const event of ['interface:resources:pauseUpdate', 'mergeManager:updateState']) {
    globalEvents.on(event, (isPaused?: boolean) => notices.push(isPaused ?? event), notices);
  }
});
afterEach(() => {
  globalEvents.offOwner(notices);
  kit.close();
});

describe('a reward on screen', () => {
  function fly(options: RewardFlyOptions, Flight = RewardFlyAnimation) {
    const rewardNode = node({ x: 50 });
    kit.stage.canvas.addChild(node({ x: -100, children: [rewardNode] }));
    const state = { rewardNode, isOver: false };
    new Flight({ rewardNode, ...options }).run().then(() => {
      state.isOver = true;
    });
    return state;
  }

  it('flies above everything to its counter and is destroyed there', async () => {
    const flight = fly({ flyTo: counter, delay: 0.2, speedFactor: 0.5, scaleFactor: 2 });
    const { rewardNode } = flight;
    const parent = rewardNode.parent!;
    await kit.stage.play(0.2);
    expect([rewardNode.x, rewardNode.groupInHierarchy]).toEqual([50, 'topCamera']);
    await kit.stage.play(0.36);
    // It first grows to 1.2 times its own scale, which is 2.
    expect(rewardNode.scale).toBeCloseTo(2.4, 1);
    await kit.stage.play(0.42);
    expect([flight.isOver, rewardNode.isValid, rewardNode.opacity]).toEqual([true, false, 0]);
    const [end, there] = [parent.toWorld(rewardNode.position), counter.toWorld({ x: 0, y: 0 })];
    expect([end.x, end.y]).toEqual([expect.closeTo(there.x), expect.closeTo(there.y)]);
  });

  it('keeps its size longer, or jumps, if the options say so', async () => {
    const [high, low] = [fly({ flyTo: counter, jump: true, scaleDelay: true }), fly({ flyTo: counter })];
    await kit.stage.play(0.4);
    expect(high.rewardNode.y).toBeGreaterThan(low.rewardNode.y + 50);
    expect([high.rewardNode.scale, low.rewardNode.scale > 1.1]).toEqual([1, true]);
  });

  it('is flung aside first if it is a card', async () => {
    const flight = fly({ flyTo: counter }, CardRewardFlyAnimation);
    await kit.stage.play(0.22);
    expect(flight.rewardNode.x).toBeLessThan(0);
    await kit.stage.play(0.3);
    expect([flight.isOver, flight.rewardNode.isValid]).toEqual([true, false]);
  });

  it.each<[string, () => Node | false]>([
    ['has no counter', () => false],
    [
      'loses its counter',
      () => {
        counter.destroy();
        return counter;
      },
    ],
  ])('that %s is gone at once', async (_, target) => {
    const flight = fly({ flyTo: target() });
    await kit.stage.play(0.01);
    expect([flight.isOver, flight.rewardNode.isValid]).toEqual([true, false]);
  });

  it('ends its flight when it is destroyed with its parent', async () => {
    const flight = fly({ flyTo: counter });
    await kit.stage.play(0.3);
    flight.rewardNode.parent!.destroy();
    await kit.stage.play(0.01);
    expect(flight.isOver).toBe(true);
  });

  it('doesn’t scroll or shake a target other than the storage', async () => {
    for (const action of ['scroll', 'enable', 'disable', 'shake']) {
      await new StorageViewAnimation({ action, flyTo: counter }).run();
    }
    expect(counter.position).toEqual({ x: 400, y: 300 });
  });

  it('shakes the storage without moving it from its place in the column', async () => {
    const bag = make(Button);
    const storage = make(StorageViewComponent, { _storageButton: bag });
    const item = make(interfaceItemComponent, { id: 'storageButton' });
    const flyTo = node({
      y: -75,
      components: [storage, item],
      children: [node({ y: 10, components: [bag] })],
    });
    const shake = new StorageViewAnimation({ action: 'shake', flyTo });
    const first = shake.run();
    await kit.stage.play(0.04);
    expect([flyTo.y, bag.node.x < 0]).toEqual([-75, true]);
    // The next item arrives before the button has come to rest.
    await kit.stage.play(0.06);
    const second = shake.run();
    await kit.stage.play(1);
    await Promise.all([first, second]);
    expect([flyTo.y, bag.node.y]).toEqual([-75, 10]);
    expect(bag.node.x).toBeCloseTo(0);
  });
});

const icons = definePrefab(() => {
  const [money, item] = [node({ name: 'money' }), node({ name: 'item' })];
  const icon = make(ResourceIconComponent, {
    _resourceIconNodes: [
      new ResourceIconNode({ resource: MONEY, node: money }),
      new ResourceIconNode({ resource: MERGE_ITEM, node: item }),
    ],
  });
  return node({ components: [icon], children: [money, item] });
});
const mergeHelper = {
  getMergeItemLine: () => [17, 18],
  getMergeItemConfig: (item: number | string) => (item === 17 ? { game: 'newYear' } : {}),
};
const generator = () =>
  new RewardNodeGenerator({
    parentNodeGetter: { get: () => kit.stage.canvas },
    prefabFactory: new PrefabFactory({ item: icons }, { defaultPrefab: 'item' }) as {
      createNode(key?: string): Node;
    },
    collectSounds: {},
    mergeItemId: MERGE_ITEM,
    mergeHelper,
  });

describe('what a board pays', () => {
  it.each([
    [0, 0],
    [1, 1],
    [2, 1],
    [5, 2],
    [11, 3],
    [12, 4],
    [23, 5],
    [1000, 6],
    // Any negative amount has one icon, and so has a missing one.
    [-3, 1],
    [undefined as unknown as number, 1],
  ])('the number of icons grows slowly: the amount %s has %s', (amount, count) => {
    expect(generator().generate([{ type: MONEY, amount, source: counter }])).toHaveLength(count);
  });

  it('starts invisible at its cell; without a picture, it shows an item of the payer’s line', () => {
    const entity = new Entity('pot');
    const [coin, other] = generator()
      .generate([
        { type: MONEY, amount: 1, source: counter },
        { type: ENERGY, amount: 1, source: null, entity },
      ])
      .map((icon) => icon.node) as [Node, Node];
    expect(coin.toWorld({ x: 0, y: 0 })).toEqual(counter.toWorld({ x: 0, y: 0 }));
    const shown = [coin, other].map((icon) => icon.children.filter(({ active }) => active)[0]?.name);
    expect([shown, coin.opacity]).toEqual([['money', 'item'], 0]);
  });

  const handler = (targets: Node[], createAnimation = () => null as { run(): Promise<unknown> } | null) =>
    new RewardAnimationHandler({
      targetResolver: { resolveTarget: () => targets },
      targetAnimationFactory: { createAnimation },
    });

  it('holds the counters until all icons have arrived, and leaves no icon behind', async () => {
    const spill = new RewardSpillCollectAnimationCreator({
      rewardGenerator: generator(),
      targetResolver: { resolveTarget: () => [counter] },
      animationCreator: new RewardAnimationCreator(),
      handler: handler([counter]),
    });
    const before = kit.stage.canvas.children.length;
    spill.create({ resources: [{ type: MONEY, amount: 12, source: counter }] }).run();
    await kit.stage.play(0.5);
    expect([notices, kit.stage.canvas.children.length]).toEqual([[true], before + 4]);
    await kit.stage.play(1);
    expect(notices).toEqual([true, 'mergeManager:updateState', false]);
    expect(kit.stage.canvas.children.length).toBe(before);
  });

  it('lets the counters go on when the target’s animation fails or the flight is skipped', async () => {
    const broken = handler([counter], () => {
      throw new Error('no');
    });
    const reward = { type: MONEY, amount: 1, source: null };
    const faults = vi.fn();
    const unhook = errorHook.on(faults);
    await broken.handle(reward).run();
    unhook();
    expect([notices, faults.mock.calls.length]).toEqual([[true, false], 1]);
    const skipped = handler([]).handle(reward);
    skipped.skip();
    await skipped.stop();
    expect(notices.slice(2)).toEqual([true, false]);
  });

  it('shakes the place where it arrives, by the first factory that has an animation', async () => {
    const shake = new CompositeRewardTargetAnimationFactory([
      { createAnimation: () => null },
      new ResourceRewardTargetAnimationFactory(),
      new DefaultRewardTargetAnimationFactory(),
    ]).createAnimation({ type: MONEY, amount: 1, source: null }, counter)!;
    const end = shake.run();
    await kit.stage.play(0.2);
    expect([counter.scale, counter.angle === 0]).toEqual([expect.closeTo(1.2), false]);
    await kit.stage.play(0.5);
    await end;
    expect([counter.scale, counter.angle]).toEqual([1, 0]);
  });

  it('flies together when it was collected, and one by one when a generator pays', () => {
    const view = (at: Node) => Object.assign(new RenderComponent<Node>(), { node: at });
    const pot = new Entity('pot');
    pot.addComponent(
      MultipleResourcesComponent.KEY,
      new MultipleResourcesComponent({ resources: [{ type: MONEY, amount: 3 }] }),
    );
    pot.addComponent(RenderComponent.KEY, view(counter));
    const cell = new Entity('cell');
    cell.addComponent(RenderComponent.KEY, view(counter));
    const paid: unknown[] = [];
    const animationCreator = {
      create({ resources }: { resources: readonly object[] }) {
        paid.push(resources);
        // Any animation will do.
        return handler([]).handle({ type: 0, amount: 0, source: null });
      },
    };
    const state = (data: unknown) => ({ data }) as State<never>;
    const empty = new Entity('pot');
    const collected = [
      { cell, entity: pot },
      { cell, entity: empty },
      { cell, entity: pot },
    ];
    const [stage] = new LocalRewardAnimationBuilder({ animationCreator }).build(state(collected));
    expect([stage!.length, stage![0]!.target, (paid[0] as object[]).length]).toEqual([1, pot, 2]);
    expect(paid[0]).toMatchObject([{ type: MONEY, amount: 3, source: counter }, {}]);
    const resource = { type: ENERGY, amount: 2 };
    const payments = [
      { cell, entity: pot, resource },
      { cell, entity: empty, resource },
    ];
    const [taps] = new TapRewardAnimationBuilder({ animationCreator }).build(state(payments));
    expect(taps!.map(({ target }) => target)).toEqual([pot, empty]);
    expect(paid.slice(1)).toMatchObject([[resource], [resource]]);
  });

  it('finds its target in the interface, and its board: the one it names, that of its item, or the open one', () => {
    const item = node();
    const resolver = new RewardTargetResolver({
      getResourceInterfaceItemNode: (type) => type === MONEY && item,
    });
    expect([resolver.resolveTarget({ type: MONEY }), resolver.resolveTarget({ type: ENERGY })]).toEqual([
      [item],
      [],
    ]);
    const boards = new RewardMergeGameKeyResolver({
      mergeGameManager: { getCurrentGameKey: () => 'main' },
      mergeHelper,
    });
    const rewards = [{ mergeItemId: 17 }, { mergeItemId: 18 }, { mergeItemId: 17, mergeGameKey: 'main' }, {}];
    expect(rewards.map((reward) => boards.resolve(reward as object))).toEqual([
      'newYear',
      'main',
      'main',
      'main',
    ]);
  });
});
