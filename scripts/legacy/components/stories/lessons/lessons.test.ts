import { Button, make, node } from '@quorvane/stage';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { cardSeasons } from '#scripts/configs/card-collection/CollectionGameConfig';
import { tutorialTargetMetaComponent } from '../../room-scene/widgets/tutorialTargetMetaComponent';
import { openStory, type TestStory } from '../story.fixture';
import { tutorialMetaHelper } from '../tutorialMetaHelper';
import { promptTap } from './lesson';

let game: TestStory;
let pass: { eventName: string; hasBattlePass(): boolean; isRewardAvailable(index: number): boolean };
const state = { isWindowOpen: false, hasPass: false, rewards: [true, true] };

beforeEach(async () => {
  game = await openStory('artistGarret');
  Object.assign(state, { isWindowOpen: false, hasPass: false, rewards: [true, true] });
  pass = {
    eventName: 'springBattlePass',
    hasBattlePass: () => state.hasPass,
    isRewardAvailable: (index) => state.rewards[index]!,
  };
  const season = { eventName: 'travel2025CollectionGame', config: cardSeasons.travel2025.config };
  const events: Record<string, object> = { pass, season };
  game.services['EventGameManager'] = { getEventByName: (name: string) => events[name] ?? null };
  game.services['WindowsHelper'] = { getCurrentWindow: () => null, isWindowOpened: () => state.isWindowOpen };
});
afterEach(() => game.close());

/** Target id of the season's button in the room. */
const SEASON_BUTTON = 3001;

const FIRST = [1, 2, 3].map((part) => `dialog_spring_battlepass_part_${part}`);
const PRICE = 'dialog_spring_battlepass_part_4';

test('the first pass is explained in full, later ones only by their price', async () => {
  const onEnd = vi.fn();
  void tutorialMetaHelper.launchBattlePassTutorialChain('pass', onEnd);
  await game.play(20);
  expect([game.told, onEnd.mock.calls.length]).toEqual([[...FIRST, PRICE], 1]);
  game.told.length = 0;
  void tutorialMetaHelper.launchBattlePassTutorialChain('pass', onEnd);
  await game.play(20);
  expect([game.told, onEnd.mock.calls.length]).toEqual([[PRICE], 2]);
});

test('a player who already has the pass is not told its price', async () => {
  state.hasPass = true;
  void tutorialMetaHelper.launchBattlePassTutorialChain('pass');
  await game.play(20);
  expect(game.told).toEqual(FIRST);
});

test('a player who has already taken a reward of the New Year pass gets no lesson about it', async () => {
  state.rewards = [false, true];
  await tutorialMetaHelper.launchNewYearBattlePassTutorialChain(pass as never);
  expect(game.told).toEqual([]);
});

test.each([
  ['without a reward to take', 'launchBattlePassTutorialChain', 'pass'],
  ['without its button', 'launchCollectionTutorialChain', 'season'],
  ['if its window does not open', 'launchCollectionPrestigeTutorialChain', 'season'],
  ['for an event that has gone', 'launchCollectionTutorialChain', 'nothing'],
] as const)(
  '%s, %s of the event "%s" restores interface, hot keys and dialog layer',
  async (_, lesson, event) => {
    state.rewards = [false, false];
    const [keys, layer] = [game.listen('hotKeys:setDisabled'), game.listen('dialogManager: setGroup')];
    const onEnd = vi.fn();
    game.hud.isShown = false;
    void tutorialMetaHelper[lesson](event, onEnd);
    await game.play(20);
    expect([onEnd.mock.calls.length, game.hud.isShown]).toEqual([1, true]);
    expect([keys.mock.lastCall, layer.mock.lastCall]).toEqual([[false], ['default']]);
  },
);

test.each([
  [
    'explains the album if its button is visible',
    true,
    [1, 2, 3, 4].map((part) => `collectionGameTutorial_part_${part}`),
  ],
  ['says nothing if the button is hidden', false, []],
])('the lesson of a card season %s', async (_, active, expected) => {
  const icon = node({ active, components: [make(tutorialTargetMetaComponent, { ids: [SEASON_BUTTON] })] });
  game.stage.canvas.addChild(icon);
  const onEnd = vi.fn();
  void tutorialMetaHelper.launchCollectionTutorialChain('season', onEnd);
  await game.play(20);
  expect([game.told, onEnd.mock.calls.length]).toEqual([expected, 1]);
});

test('the lesson opens the first album page itself, and the page ignores taps from then on', async () => {
  const page = node({ width: 90, height: 90, components: [make(Button)] });
  const icon = node({ components: [make(tutorialTargetMetaComponent, { ids: [SEASON_BUTTON] })] });
  game.stage.canvas.addChild(icon);
  game.stage.canvas.addChild(page);
  const holders = [{ key: 'collections', node: { children: [page] } }];
  const album = { getLayout: () => ({ _holders: holders }) };
  game.services['WindowsHelper'] = { getCurrentWindow: () => album, isWindowOpened: () => true };
  const opened = vi.fn();
  page.on('click', opened);
  // Before the lesson, a tap works.
  game.stage.tap(page);
  void tutorialMetaHelper.launchCollectionTutorialChain('season');
  await game.play(20);
  game.stage.tap(page);
  expect([game.told.length, opened.mock.calls.length]).toEqual([4, 1]);
});

test('a player who opens another window than the album still hears the whole lesson', async () => {
  const icon = node({ components: [make(tutorialTargetMetaComponent, { ids: [SEASON_BUTTON] })] });
  game.stage.canvas.addChild(icon);
  const shop = { getLayout: () => ({ _holders: [] }) };
  game.services['WindowsHelper'] = { getCurrentWindow: () => shop, isWindowOpened: () => true };
  void tutorialMetaHelper.launchCollectionTutorialChain('season');
  await game.play(20);
  expect(game.told).toHaveLength(4);
});

test('the interface stays hidden after a lesson while a window is open', async () => {
  state.isWindowOpen = true;
  game.hud.isShown = false;
  void tutorialMetaHelper.launchCollectionPrestigeTutorialChain('season');
  await game.play(20);
  expect([game.told, game.hud.isShown]).toEqual([['collectionGamePrestigeTutorial'], false]);
});

test('a button can be the target twice in a row, and without a tap the lesson goes on', async () => {
  const button = node();
  game.stage.canvas.addChild(button);
  // A hidden button of the interface with the same number.
  game.stage.canvas.addChild(node({ components: [make(tutorialTargetMetaComponent, { ids: [7] })] }));
  const [asked, lit] = [game.listen('tutorial:highlightNode'), game.listen('showDialogPointer')];
  const tapped = game.listen('dialogManager: click');
  game.tapping.isOn = false;
  const dialogs: { onTextEnd(line: number): void; cb(): void }[] = [];
  game.listen('executeDialog', (request: (typeof dialogs)[number]) => dialogs.push(request));
  for (const name of ['a', 'b']) {
    void promptTap(name, { id: 7, find: () => button, timeout: 5 })();
    dialogs.at(-1)!.onTextEnd(1);
    await game.play(4);
    // The player taps the first time only.
    if (name === 'a') dialogs.at(-1)!.cb();
    await game.play(2);
  }
  expect(button.getComponents(tutorialTargetMetaComponent).map(({ ids }) => ids)).toEqual([[7]]);
  expect([asked, lit, tapped].map(({ mock }) => mock.calls.length)).toEqual([2, 2, 1]);
});

test('if the player has just left the tab with the target, a tap anywhere leads on', async () => {
  const button = node();
  game.stage.canvas.addChild(node({ active: false, children: [button] }));
  // A hidden button of the interface with the same number.
  game.stage.canvas.addChild(node({ components: [make(tutorialTargetMetaComponent, { ids: [7] })] }));
  const freed = game.listen('dialogManager: enableClicks');
  void promptTap('a', { id: 7, find: () => button })();
  expect(freed).toHaveBeenCalled();
});
