import { BackdropManager, type EntityStep, InputScenarioProducer } from '@quorvane/playrig';
import { createStage } from '@quorvane/stage/testing';
import {
  type ConditionRecord,
  type EntityQuery,
  ScenarioStepStrategy,
  TaskPartComponent,
  TutorialComponent,
  TutorialDataLoader,
  type TutorialStepOptions,
  TutorialSystem,
} from '@quorvane/tesselix/engine';
import { expect, test } from 'vitest';
import { artGallery, artGallery2025, photoGallery } from '#scripts/configs/event-games/events/galleries';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { mergeItemsEnum } from '#scripts/configs/merge/mergeItemsEnum';
import { ByConfigEntityFinder } from '../../entities/ByConfigEntityFinder';
import { createStepConditions } from '../../game/stepConditions';
import { openPlayer } from '../../player.fixture';
import { UserStorageTutorialRegistry } from '../../save/UserStorageTutorialRegistry';
import { TutorialTargetComponent } from '../../tutorial/TutorialTargetComponent';
import { MergeEntitiesConfig } from '../MergeEntitiesConfig';
import { MainGameConfig } from '../main/MainGameConfig';
import { MainStateConfig } from '../main/MainStateConfig';
import { MainTutorialsConfig } from '../main/MainTutorialsConfig';
import { NewYearTutorialsConfig } from '../newYear/NewYearTutorialsConfig';
import { play, playStart } from '../play.fixture';
import { type Scenario, waitForReader } from './steps';

const { energy, eventEnergy, experienceLevel } = resourcesEnum;

const all = { ...MainTutorialsConfig, ...NewYearTutorialsConfig };

/** Conditions that the board knows. An unknown one could keep a tutorial from ever starting. */
const knownConditions =
  `state hasResource activeEvent hasEntity hasNotEntity hasEmptyCell firstItemStorage input initState
  openedWindow completedRoomTask offerPurchased energyPause composite any not`.split(/\s+/);
const knownSteps = `backdrop highlight input inputSystem cursor entity dialog gameEvent eventBar
  taskCollection action`.split(/\s+/);

interface Phase {
  condition?: ConditionRecord;
  scenario?: Scenario;
}

const phasesOf = ({ data = {} }: TutorialStepOptions): Phase[] => [
  data['start'] as Phase,
  data['complete'] as Phase,
];

function walk(condition: ConditionRecord | undefined, depth = 0): ConditionRecord[] {
  if (!condition) return [];
  const inner = [...((condition['conditions'] as ConditionRecord[]) ?? [])];
  if (condition['condition']) inner.push(condition['condition'] as ConditionRecord);
  // `composite`, `any` and `not` can be nested three deep, with a simple condition inside.
  expect(depth, 'lists in lists').toBeLessThanOrEqual(inner.length > 0 ? 2 : 3);
  return [condition, ...inner.flatMap((each) => walk(each, depth + 1))];
}

test.each(Object.entries(all))(
  '%s uses only known conditions, steps and items, and its steps end',
  (_key, { condition, steps }) => {
    const phases = steps.flatMap(phasesOf);
    const records = [condition, ...phases.map((phase) => phase.condition)].flatMap((each) => walk(each));
    const played = phases.flatMap(({ scenario }) => scenario?.flat() ?? []);
    // A phase without a scenario never ends; a step without a condition would end as soon as it starts.
    for (const phase of phases) expect(phase.scenario).toBeInstanceOf(Array);
    for (const step of steps) expect(phasesOf(step)[1].condition).toBeDefined();

    expect(knownConditions).toEqual(expect.arrayContaining([...new Set(records.map(({ type }) => type))]));
    expect(knownSteps).toEqual(expect.arrayContaining([...new Set(played.map(({ type }) => type))]));
    const named = JSON.stringify([records, played]).matchAll(/"(?:type|item)":"([\w-]+-\d+)"/g);
    for (const [, name] of named) expect(name.startsWith('task-') || name in mergeItemsEnum, name).toBe(true);
  },
);

test('a touch that comes right after the words doesn’t dismiss them', async () => {
  const stage = createStage();
  let isOver = false;
  const inputs = new InputScenarioProducer({ backdropManager: new BackdropManager() });
  void inputs
    .produce(waitForReader)
    .run()
    .then(() => (isOver = true));
  const touchAfter = async (seconds: number) => {
    await stage.play(seconds);
    stage.tap({ x: 5, y: 5 });
    await stage.play(0);
    return isOver;
  };
  expect([await touchAfter(0.5), await touchAfter(1)]).toEqual([false, true]);
  stage.destroy();
});

test('a tutorial that dims the screen, locks the input or shows the hand also undoes it', () => {
  for (const [key, { steps }] of Object.entries(all)) {
    const played = steps.flatMap(phasesOf).flatMap(({ scenario }) => scenario?.flat() ?? []);
    const count = (type: string, action?: string) =>
      played.filter((step) => step.type === type && step['action' as keyof typeof step] === action).length;
    expect(count('backdrop', 'hide'), key).toBeGreaterThanOrEqual(count('backdrop', 'show'));
    expect(count('input', 'unlock'), key).toBe(count('input', 'lock'));
    expect(count('cursor', 'hide') > 0, key).toBe(count('cursor') > 0);
  }
});

test('a tutorial finds the items that it lets the player touch even if they have been moved', () => {
  const attached = Object.values(all)
    .flatMap(({ steps }) => steps.flatMap(phasesOf))
    .map(({ scenario }) => scenario?.flat().find((step) => 'action' in step && step.action === 'attach'))
    .flatMap((step) => (step ? [(step as unknown as { targets: { entity?: object }[] }).targets] : []));
  for (const targets of attached) expect(targets.some(({ entity }) => entity)).toBe(true);
  expect(attached).not.toEqual([]);
});

test('the tutorials that the rest of the game asks for are there', () => {
  const asked =
    `sell storage inventory chest buyEnergy secondTaskMoney cashDashTutorial cashDashTutorialTicket
    longOrderHouseTutorial rudurLongOrderCakeTutorial evaLongOrderToyTutorial easterGeneratorStorage
    makeoverRudur1MirrorTutorial xmasCollectSupersweet halloweenLevelUp gardenPartyStorageDjConsole
    officePartyNewResourcesTutorial`.split(/\s+/);
  const learntAnew = [artGallery, artGallery2025, photoGallery].flatMap(({ record }) => record.tutorialKeys);
  expect(Object.keys(MainTutorialsConfig)).toEqual(expect.arrayContaining([...asked, ...learntAnew]));
  expect(MainTutorialsConfig).toHaveProperty(MainStateConfig.tutorial.key);
});

test('the selling lesson spares boxes, what an order wants, and what took long to make', async () => {
  await openPlayer({}, MergeEntitiesConfig);
  const { board } = play('design-food-5 garden-box-1 design-tool-2 design-tool-2');
  const things = [0, 1, 2, 3].map((col) => board.at(0, col)!);
  things[2].getComponent(TaskPartComponent.KEY)!.updateState(true);
  const asked = walk(MainTutorialsConfig['sell']?.condition).find(({ type }) => type === 'hasEntity');
  const found = new ByConfigEntityFinder().filter(things, asked?.['entity'] as EntityQuery);
  expect(found).toEqual([things[3]]);
});

test('the selling lesson waits for a touch on its own item, whatever was touched before', async () => {
  await openPlayer({}, MergeEntitiesConfig);
  const { board } = play('design-box-4 design-tool-1');
  board.at(0, 1)!.addComponent(TutorialTargetComponent.KEY, new TutorialTargetComponent());
  const { condition } = phasesOf(MainTutorialsConfig['sell']!.steps[0]!)[1];
  const { input } = createStepConditions({ entityFinder: new ByConfigEntityFinder() } as never);
  const endsBy = (col: number): boolean => {
    board.tap(0, col);
    return input!.check(condition!, board.world);
  };
  expect([endsBy(0), endsBy(1)]).toEqual([false, true]);
});

test('the lesson about the stove waits for energy and a full fridge, as it allows no other touch', async () => {
  const { userStorage } = await openPlayer({}, MergeEntitiesConfig);
  const { board, purse } = play('ny-fridge-3 closed-ny-stove-1 .');
  const conditions = createStepConditions({
    entityFinder: new ByConfigEntityFinder(),
    eventGameManager: { getEventByName: () => ({ enabled: true, isActive: true }) },
  } as never);
  const { condition } = NewYearTutorialsConfig['newYearStoveTap']!;
  const beginsWith = (left: number): boolean => {
    userStorage.setResource(eventEnergy, left, false);
    return conditions['composite']!.check(condition!, board.world);
  };
  expect([0, 1].map(beginsWith)).toEqual([false, true]);
  purse.add(eventEnergy, 100);
  do board.touch(0, 0);
  while (board.cell(0, 2).clean().length > 0);
  expect(beginsWith(1)).toBe(false);
});

test.each([
  ['from right to left', [3, 5], [3, 4]],
  ['from left to right', [3, 4], [3, 5]],
] as [string, [number, number], [number, number]][])('the first merge works %s', (_way, from, to) => {
  const { board } = playStart(MainGameConfig);
  const marks = MainTutorialsConfig['start']!.steps.flatMap(phasesOf)[0]!.scenario!.flat();
  // Apply the marks that the lesson sets before the player may touch anything.
  for (const { cell, addComponents } of marks as EntityStep[]) {
    const item = cell && board.at(cell.row, cell.col);
    if (addComponents && item) item.addComponent('tutorialTarget', new TutorialTargetComponent());
  }
  board.drop(from, to);
  // The new box always appears in the marked cell. There it frees another one beside it, for the second step.
  expect(board.at(3, 4)?.type).toBe('design-box-2');
  expect(board.at(3, 3)?.type).toBe('design-box-2');
});

test('the lesson about free energy can wait, and the player learns the other lessons meanwhile', async () => {
  const { userStorage } = await openPlayer();
  const { board } = play('chest-1 .');
  const conditions = createStepConditions({
    entityFinder: new ByConfigEntityFinder(),
    eventGameManager: { getEventByName: () => undefined },
  } as never);
  const learnt = ['start'];
  const registry = new UserStorageTutorialRegistry(
    board.world,
    MainTutorialsConfig,
    { getCompletedTutorials: () => learnt },
    conditions,
  );
  const strategies = { scenario: new ScenarioStepStrategy(conditions) };
  const lessons = new TutorialSystem(board.world, strategies, registry);
  new TutorialDataLoader(board.world).load(TutorialComponent.KEY, { key: 'start', isComplete: true });
  const lesson = board.world.getComponent(TutorialComponent.KEY)!;
  const lessonWith = (left: number): string => {
    userStorage.setResource(energy, left, false);
    lessons.completeTutorial();
    if (lesson.isComplete) learnt.push(lesson.key);
    lessons.startTutorial();
    if (lesson.isComplete) return 'none';
    return lesson.isTeaching ? lesson.key : `${lesson.key} waits`;
  };
  const nextEnergyIn = (seconds: number): void =>
    userStorage.setParam('energyRecoveryData', { startTime: Date.now() - 1000 * (120 - seconds) }, false);
  nextEnergyIn(5);
  // The next unit would end the lesson before anybody has read it.
  expect(lessonWith(0)).toBe('none');
  nextEnergyIn(60);
  // The player spends each unit of energy at once. After the first new one, the lesson only waits until he
  // takes the free energy from the shop.
  expect([1, 0, 1, 0, 1].map(lessonWith)).toEqual([
    'none',
    'buyEnergy',
    'buyEnergy waits',
    'buyEnergy waits',
    'buyEnergy waits',
  ]);
  userStorage.setResource(experienceLevel, 4, false);
  expect(lessonWith(0)).toBe('chest');
  // Without its chest, that lesson is over. The one about energy then begins again.
  board.cell(0, 0).clean();
  expect([0, 50].map(lessonWith)).toEqual(['buyEnergy', 'buyEnergy waits']);
  const taken = { energyPacks: { offers: { energyOffer3: { data: { totalPurchasedCount: 1 } } } } };
  userStorage.setParam('shopState', taken, false);
  expect([150, 0].map(lessonWith)).toEqual(['none', 'none']);
});

test.each([
  ['easter-egg-5', 'goes on'],
  ['design-tool-1', 'is over'],
])('after a restart with %s on the board, the lesson about the last egg %s', async (item, expected) => {
  await openPlayer();
  const { world } = play(item).board;
  const conditions = createStepConditions({ entityFinder: new ByConfigEntityFinder() } as never);
  const noneCompleted = { getCompletedTutorials: () => [] };
  const registry = new UserStorageTutorialRegistry(world, MainTutorialsConfig, noneCompleted, conditions);
  new TutorialDataLoader(world).load(TutorialComponent.KEY, { key: 'easterLastEgg' });
  new TutorialSystem(world, {}, registry).startTutorial();
  expect(world.getComponent(TutorialComponent.KEY)!.isComplete ? 'is over' : 'goes on').toBe(expected);
});

test.each([
  ['sell', 'design-tool-1', true, 'goes on'],
  ['sell', 'design-food-5', true, 'waits'],
  ['gardenPartyLevelUp', 'design-tool-1', true, 'goes on'],
  ['gardenPartyLevelUp', 'design-tool-1', false, 'waits'],
  ['new-year-start', 'ny-decorbox-1', true, 'goes on'],
  // The player has no energy for the second step.
  ['newYearSpruceTutorial', 'open-ny-spruce-1 .', true, 'waits', 1],
])(
  'after a restart, the tutorial "%s" (with %s on the board, its event running: %s) %s',
  async (key, item, isActive, expected, currentStepIndex = 0) => {
    const { userStorage } = await openPlayer({}, MergeEntitiesConfig);
    for (const level of [experienceLevel, resourcesEnum.gardenPartyLevel])
      userStorage.setResource(level, 2, false);
    const { world } = play(item).board;
    const eventGameManager = { getEventByName: () => ({ enabled: true, isActive }) };
    const conditions = createStepConditions({
      entityFinder: new ByConfigEntityFinder(),
      eventGameManager,
    } as never);
    // No other tutorial may take its place.
    const allCompleted = { getCompletedTutorials: () => Object.keys(all) };
    const registry = new UserStorageTutorialRegistry(world, all, allCompleted, conditions);
    new TutorialDataLoader(world).load(TutorialComponent.KEY, { key, currentStepIndex });
    const strategies = { scenario: new ScenarioStepStrategy(conditions) };
    new TutorialSystem(world, strategies, registry).startTutorial();
    expect(world.getComponent(TutorialComponent.KEY)!.isTeaching ? 'goes on' : 'waits').toBe(expected);
  },
);
