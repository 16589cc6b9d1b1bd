import { DI, Inject, ObjectFactory } from '@quorvane/corebits';
import { ActionCaller, ActionManager } from '@quorvane/playrig';
import { director, globalEvents, globals, type Node, node, Scene } from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { busy } from '#scripts/common/busy';
import { GameFlags } from '#scripts/common/GameFlags';
import { openRecord } from '#scripts/legacy/components/saved-data/testRecord';
import { getInterfaceItemName } from '#scripts/legacy/components/services/interfaceItems';
import { fakeEvent, recordEvents, watchActions } from '../actions.fixture';
import { AddRewardToStorageAction, type GivenReward } from './AddRewardToStorageAction';
import { CompleteLongOrderAction } from './CompleteLongOrderAction';
import { GiveRewardAction, type GiveRewardActionOptions } from './GiveRewardAction';
import { RewardFlights } from './RewardFlights';

const [MONEY, CRYSTAL, ITEM, SLOT] = [1, 2, 6, 10];
const CHEST = 100;

const EVENTS = [
  'interface:resources:pauseUpdate',
  'interface:show',
  'interface:lock',
  'interface:highlight',
  'shop:resourceAnimation:end',
  'interface:hide',
  'interface:unlock',
  'giveRewardAnimationEnd',
];

let player: Awaited<ReturnType<typeof openRecord>>;
let stage: TestStage;
let actions: ReturnType<typeof watchActions>;
let events: ReturnType<typeof recordEvents>;
/** What rewards fly to, by the id of the interface item. */
let targets: Record<string, Node>;

const mergeGameKeyResolver = {
  resolve: ({ mergeGameKey }: Partial<GivenReward>) => mergeGameKey ?? player.board.key,
};

beforeEach(async () => {
  player = await openRecord({ id: 'anna', resources: { 1: 0 } });
  stage = createStage();
  actions = watchActions();
  targets = {};
  const metaHelper = {
    getInterfaceItemName,
    getInterfaceItemNodeByName: (name: string) => targets[name] ?? false,
    getResourceInterfaceItemNode: (type: number, isOther = false) =>
      targets[getInterfaceItemName(type, isOther)] ?? false,
  };
  const { record: userStorage } = player;
  const services = { ...player.services, userStorage, metaHelper, ActionManager: actions.actionManager };
  Inject.setRegistry({ getInject: (key) => (services as Record<string, unknown>)[key] });
  actions.plays['addRewardToStorage'] = (options: object) =>
    new AddRewardToStorageAction({
      ...options,
      userStorage: player.record,
      mergeGameKeyResolver,
    } as never).run();
  events = recordEvents(...EVENTS);
});
afterEach(() => {
  events.stop();
  stage.destroy();
  Inject.setRegistry(null);
});

function icon(x = 0): Node {
  const made = node({ x });
  stage.canvas.addChild(node({ x: 100, children: [made] }));
  return made;
}

function showTarget(id: string): void {
  targets[id] = node({ x: 300 });
  stage.canvas.addChild(targets[id]!);
}

const give = (options: Partial<GiveRewardActionOptions>) =>
  new GiveRewardAction({
    mergeGameKeyResolver,
    mergeGameManager: { getCurrentGameKey: () => player.board.key },
    ...options,
  });

/** Runs the scene's clock until the work is over. */
async function play(work: Promise<unknown>, seconds = 4): Promise<void> {
  let isOver = false;
  work
    .finally(() => {
      isOver = true;
    })
    .catch(() => {});
  for (let time = 0; !isOver && time < seconds; time += 0.1) {
    await stage.play(0.1);
    // The action also waits in real time: the new amounts stay in view for half a second.
    await new Promise((resolve) => setTimeout(resolve, 20));
  }
  if (!isOver) throw new Error(`Still waiting after: ${events.heard.join(', ')}`);
}

test('a reward and the mark that it is paid are saved together', async () => {
  const isMarked = () => player.record.getParam('paid') ?? false;
  await play(
    give({
      reward: [
        { type: MONEY, amount: 5 },
        { type: ITEM, amount: 1, mergeItemId: CHEST },
      ],
      onPaid: async () => {
        // Gives a save that doesn't wait for the mark the time to store the money alone.
        await Promise.resolve();
        player.record.setParam('paid', true);
      },
    }).run(),
  );
  const stored = player.saved.map(({ resources, params }) => [resources?.[MONEY], params?.['paid']]);
  expect([isMarked(), stored.filter(([money, paid]) => (money === 5) !== (paid === true))]).toEqual([
    true,
    [],
  ]);
});

describe('rewards', () => {
  test('are paid before they fly, and the interface is restored afterwards', async () => {
    showTarget('money');
    const animatedNode = icon(50);
    const reward = [
      { type: MONEY, amount: 5, animatedNode },
      { type: CRYSTAL, amount: 3 },
    ];
    const work = give({ reward, rewardSource: 'test', speedFactor: 0.2 }).run();
    await stage.play(0.1);
    expect([player.record.getResource(MONEY), player.record.getResource(CRYSTAL)]).toEqual([5, 3]);
    expect(animatedNode.parent).toBe(stage.canvas);
    expect(animatedNode.groupInHierarchy).toBe('topCamera');
    await play(work);
    expect(animatedNode.isValid && animatedNode.parent).toBeFalsy();
    expect(events.heard).toEqual([
      'interface:resources:pauseUpdate true',
      // For the crystals, which have no icon.
      'shop:resourceAnimation:end',
      'interface:show',
      'interface:lock money,crystals',
      'interface:highlight true money,crystals',
      'shop:resourceAnimation:end',
      'interface:resources:pauseUpdate false',
      'interface:hide',
      'interface:highlight false money,crystals',
      'interface:unlock money,crystals',
      'giveRewardAnimationEnd',
    ]);
  });

  test('fly as copies when their icons must stay in the window', async () => {
    showTarget('money');
    const animatedNode = icon(50);
    const holder = animatedNode.parent;
    const reward = [{ type: MONEY, amount: 5, animatedNode }];
    await play(give({ reward, duplicateAnimatedNodes: true, speedFactor: 0.1 }).run());
    expect([animatedNode.parent, animatedNode.isValid]).toEqual([holder, true]);
  });

  test.each([
    ['at most 1.3 times as large as in the window', 1, 2.6, 1.3],
    ['at most 1.3 times as large as in a small window', 0.5, 1, 0.65],
    ['at a smaller scale if one is given', 1, 0.4, 0.4],
  ])('fly %s', (_, windowScale, scaleFactor, expected) => {
    const animatedNode = icon();
    animatedNode.parent!.scale = windowScale;
    new RewardFlights({ scaleFactor }, () => false).moveToCanvas({ type: MONEY, amount: 5, animatedNode });
    expect(animatedNode.scale).toBeCloseTo(expected);
  });

  test('change nothing if there are none, and only fly if they are already paid', async () => {
    await give({ reward: [] }).run();
    expect(events.heard).toEqual([]);
    await play(give({ reward: [{ type: MONEY, amount: 5 }], onlyAnimation: true }).run());
    expect([player.record.getResource(MONEY), events.heard.at(-1)]).toEqual([0, 'giveRewardAnimationEnd']);
  });

  test('need not land before the caller goes on', async () => {
    let isAsked = false;
    const hideInterface = () => {
      isAsked = true;
      return false;
    };
    await give({ reward: [{ type: MONEY, amount: 5 }], waitAnimation: false, hideInterface }).run();
    expect([player.record.getResource(MONEY), isAsked]).toEqual([5, false]);
    expect(globals[GameFlags.REWARDS_FLYING]).toBe(true);
    await vi.waitUntil(() => !globals[GameFlags.REWARDS_FLYING]);
    expect([isAsked, events.heard.includes('interface:hide')]).toEqual([true, false]);
  });

  test('leave their counters in sight if the window has been closed meanwhile', async () => {
    const setOpen = busy.switch(GameFlags.WINDOW_IS_OPEN);
    setOpen(true);
    const work = give({ reward: [{ type: MONEY, amount: 5 }] }).run();
    await stage.play(0.1);
    setOpen(false);
    await play(work);
    expect(events.heard).not.toContain('interface:hide');
  });

  test('lock their counters before a dialog can hide them', async () => {
    showTarget('money');
    const owner = {};
    globalEvents.on('interface:show', () => queueMicrotask(() => events.heard.push('a dialog')), owner);
    await play(give({ reward: [{ type: MONEY, amount: 5, animatedNode: icon() }] }).run());
    globalEvents.offOwner(owner);
    const start = events.heard.indexOf('interface:show');
    expect(events.heard.slice(start, start + 3)).toEqual([
      'interface:show',
      'interface:lock money',
      'a dialog',
    ]);
  });

  test('leave the interface of the next scene alone', async () => {
    showTarget('money');
    const work = give({ reward: [{ type: MONEY, amount: 5, animatedNode: icon() }] }).run();
    await stage.play(0.2);
    director.runScene(new Scene('next'));
    events.heard.length = 0;
    await play(work);
    expect(events.heard).toEqual([
      'shop:resourceAnimation:end',
      'interface:resources:pauseUpdate false',
      'giveRewardAnimationEnd',
    ]);
  });

  test('highlight nothing in the next scene if the player leaves before they fly', async () => {
    showTarget('money');
    const owner = {};
    const leave = () => queueMicrotask(() => director.runScene(new Scene('next')));
    globalEvents.on('interface:show', leave, owner);
    await play(give({ reward: [{ type: MONEY, amount: 5, animatedNode: icon() }] }).run());
    globalEvents.offOwner(owner);
    expect(events.heard.filter((event) => event.startsWith('interface:highlight'))).toEqual([]);
  });

  test('leave neither icons nor paused counters behind when they can’t be paid', async () => {
    const animatedNode = icon();
    const options = { reward: [{ type: ITEM, amount: 1, animatedNode }], rewardNodesToCanvas: true };
    await expect(give(options).run()).rejects.toThrow('names no merge item');
    expect([animatedNode.isValid, events.heard.at(-1)]).toEqual([
      false,
      'interface:resources:pauseUpdate false',
    ]);
  });

  test('are paid by the caller’s own action if it has one, otherwise by the game’s', async () => {
    const caller = actions.callerOf('success');
    await play(give({ reward: [{ type: MONEY, amount: 5 }], caller }).run());
    const own = actions.callerOf([GiveRewardAction.ADD_REWARD_TO_STORAGE, 'own']);
    await play(
      give({ reward: [{ type: MONEY, amount: 7 }], caller: own, rewardSource: 'x', save: false }).run(),
    );
    expect(player.record.getResource(MONEY)).toBe(5);
    expect(actions.optionsOf['own']).toMatchObject({ reward: { amount: 7 }, rewardSource: 'x', save: false });
  });
});

describe('rewards in the record', () => {
  const add = (reward: GivenReward) =>
    new AddRewardToStorageAction({
      reward,
      userStorage: player.record,
      mergeGameKeyResolver,
      rewardSource: 'box',
    }).run();

  test('put items into the storage of their board, one for each piece', async () => {
    await add({ type: ITEM, amount: 3, mergeItemId: CHEST });
    // Without an amount, a reward is one item.
    await add({ type: ITEM, amount: 0, mergeItemId: CHEST, mergeGameKey: 'newYear', isPrioritized: false });
    expect(player.record.getStorageMergeItems().map(({ isPrioritized }) => isPrioritized)).toEqual([
      true,
      true,
      true,
    ]);
    player.board.key = 'newYear';
    expect(player.record.getStorageMergeItems()).toMatchObject([{ id: CHEST, isPrioritized: false }]);
  });

  test('add slots to the inventory', async () => {
    player.record.checkInventoryMergeItems();
    await add({ type: SLOT, amount: 2 });
    // A board begins with three.
    expect(Object.keys(player.record.getInventoryMergeItems())).toHaveLength(5);
  });
});

describe('a long order', () => {
  const complete = (event: object) =>
    new CompleteLongOrderAction({
      actionManager: actions.actionManager,
      eventGameManager: { getEventByName: () => event as never },
      eventGameName: 'longOrder',
      reward: [{ type: MONEY, amount: 5 }],
    }).run();

  test('is paid once, and always brings the player back to the room', async () => {
    const { event, params } = fakeEvent();
    await complete(event);
    await complete(event);
    expect([actions.ran, params['isRewardsReceived']]).toEqual([
      ['giveReward', 'backToLastRoom', 'backToLastRoom'],
      true,
    ]);
  });

  test('is never saved as paid without its reward', async () => {
    const { record, saved } = player;
    const setParam = (name: string, value: unknown): void => record.setParam(name, value, false);
    const { event } = fakeEvent({}, { setParam, getParam: (name: string) => record.getParam(name) });
    actions.plays['giveReward'] = async (options: object) => {
      // An action begins some steps later, and its flight is long.
      for (let step = 0; step < 10; step++) await Promise.resolve();
      await give({ ...options, waitAnimation: false }).run();
    };
    // A save that is due already must wait for the payment, too.
    record.save();
    await complete(event);
    await record.saved();
    const stored = saved.map(({ resources, params }) => [resources?.[MONEY], params?.['isRewardsReceived']]);
    expect(new Set(stored.map(String))).toEqual(new Set(['5,true']));
    // The flight would end during the next test.
    await vi.waitUntil(() => !globals[GameFlags.REWARDS_FLYING]);
  });

  test('that can’t be paid stays due and unblocks touches', async () => {
    const { heard, stop } = recordEvents('blockUserInput');
    actions.plays['giveReward'] = () => Promise.reject(new Error('full'));
    const { event, params } = fakeEvent();
    await expect(complete(event)).rejects.toThrow('full');
    stop();
    expect([params['isRewardsReceived'], heard]).toEqual([
      false,
      ['blockUserInput true', 'blockUserInput false'],
    ]);
  });
});

test('the real action manager creates a new action for every stored reward', async () => {
  const table = new DI({});
  const manager: ActionManager = new ActionManager(
    new ObjectFactory(table, {
      giveReward: DI.instance(GiveRewardAction, {
        mergeGameKeyResolver: DI.raw(mergeGameKeyResolver),
        mergeGameManager: DI.raw({ getCurrentGameKey: () => 'main' }),
        caller: DI.closure(
          () =>
            new ActionCaller({
              actionManager: manager,
              actions: [[GiveRewardAction.ADD_REWARD_TO_STORAGE, 'addRewardToStorage']],
            }),
        ),
      }),
      addRewardToStorage: DI.instance(AddRewardToStorageAction, {
        userStorage: DI.raw(player.record),
        mergeGameKeyResolver: DI.raw(mergeGameKeyResolver),
      }),
    }),
  );
  const done: string[] = [];
  manager.events.on(ActionManager.EVENT_AFTER_ACTION, (key: string) => done.push(key));
  showTarget('money');
  const animatedNode = icon();
  const reward = [
    { type: MONEY, amount: 5, animatedNode },
    { type: ITEM, amount: 1, mergeItemId: CHEST },
  ];
  await play(manager.run('giveReward', { reward, speedFactor: 0.1 }));
  expect(done).toEqual(['addRewardToStorage', 'addRewardToStorage', 'giveReward']);
  expect([player.record.getResource(MONEY), player.record.getStorageMergeItems().length]).toEqual([5, 1]);
  expect(animatedNode.parent).toBeNull();
});
