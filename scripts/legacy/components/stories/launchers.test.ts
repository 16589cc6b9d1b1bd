import { make, node, Skeleton, SkeletonData } from '@quorvane/stage';
import { afterEach, expect, test, vi } from 'vitest';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import type { CompletionWindowActionOptions } from '#scripts/meta/actions/windows/events/CompletionWindowAction';
import { characterItemMetaComponent } from '../meta/items/characterItemMetaComponent';
import { itemViewMetaComponent } from '../meta/items/itemViewMetaComponent';
import { done } from '../room-scene/room.fixture';
import { userStorage } from '../saved-data/userStorage';
import { find } from './actors';
import { act, keep, showHintOfMovingFurniture } from './cues';
import { launchers } from './launchers';
import { openStory, type TestStory } from './story.fixture';
import { taskScene } from './taskScene';
import { tutorialMetaHelper } from './tutorialMetaHelper';

let game: TestStory;
afterEach(() => game.close());

test('the surfer comes when he is called, the captain goes, and then the task ends', async () => {
  game = await openStory('surferIsland');
  const shown = game.listen('roomCharacters:show');
  const onEnd = vi.fn(() => expect(game.hud.isShown).toBe(true));
  game.emit('interface:hide', {});
  void launchers.launchCallSurferMetaTaskDialog(onEnd);
  await game.play();
  expect(shown.mock.calls.map(([isShown]) => isShown)).toEqual([true, false]);
  expect([game.told, onEnd.mock.calls.length]).toEqual([['dialog_surfer_island_call_surfer'], 1]);
});

test('the interface stays hidden when Tom paints in the middle of another scene', async () => {
  game = await openStory('artistGarret');
  game.invite();
  game.emit('interface:hide', {});
  const onEnd = vi.fn();
  void launchers.tomPainting(onEnd);
  await game.play(5);
  expect([onEnd.mock.calls.length, game.hud.isShown]).toEqual([1, false]);
});

test('the talk till morning brings daylight before its task ends', async () => {
  game = await openStory('surferIsland');
  const light = game.listen('room:checkTime');
  void launchers.launchTalkTillMorningMetaTaskDialog(() => expect(light).toHaveBeenCalled());
  await game.play(5);
  expect(light).toHaveBeenLastCalledWith({ animate: true, forceDayTime: true });
});

test('after the night by the fire, nobody goes on sitting', async () => {
  game = await openStory('surferIsland');
  game.invite();
  const animate = vi.spyOn(find('Surfer')!, 'animateCustom');
  void launchers.launchTalkTillMorningMetaTaskDialog();
  await game.play(5);
  expect(animate.mock.lastCall?.[0]).toBe('idle');
});

test('after the dance only Doravi is waited for, and the party ends once the interface is back', async () => {
  game = await openStory('officeParty');
  game.invite();
  // Rudur's last animation never ends.
  const rudur = find('Party_Office_Rudur')!;
  const animate = rudur.animateCustom.bind(rudur);
  vi.spyOn(rudur, 'animateCustom').mockImplementation((name, ...rest) => {
    if (name !== 'idleAction') animate(name, ...rest);
  });
  game.hud.seconds = 0.2;
  const seen: boolean[] = [];
  game.listen('officeParty:endFun', () => seen.push(game.hud.isShown));
  void launchers.launchOfficePartyFunTimeTask();
  await game.play(5);
  expect([game.told.at(-1), seen]).toEqual(['dialog_party_dance', [true]]);
});

/** Robin, whose animations take a second each. */
async function inviteDancer() {
  game = await openStory('gardenParty');
  const animations = Object.fromEntries(
    ['dance1', 'dance2', 'wave', 'idle'].map((name) => [name, { length: 1 }]),
  );
  const spine = make(Skeleton, { skeletonData: new SkeletonData({ animations }) });
  const dancer = make(characterItemMetaComponent, { characterSpine: spine });
  game.stage.canvas.addChild(node({ components: [spine, dancer] }));
  spine.onComplete = () => dancer.releaseAllCallbacks();
  game.listen('roomCharacters:getCharacter', (_: number, answer: (found: object) => void) => answer(dancer));
  return { play: game.play, spine };
}

test('a dancer who is called to something else does not begin to dance again after it', async () => {
  const { play, spine } = await inviteDancer();
  keep('Robin', 'dance1', 'dance2', 'dance1')();
  await play(1.5);
  expect(spine.animation).toBe('dance2');
  void act('Robin', 'wave')();
  await play(2);
  expect(spine.animation).toBe('idle');
});

test('a dancer who was still waving when the dance began goes on dancing', async () => {
  const { play, spine } = await inviteDancer();
  void act('Robin', 'wave')();
  await play(0.5);
  keep('Robin', 'dance1', 'dance2')();
  await play(2);
  expect(spine.animation).toBe('dance2');
});

test('the ribbon at the jetty disappears while Doravi is still cutting it', async () => {
  game = await openStory('captainJetty');
  game.invite();
  // Her animation never ends.
  vi.spyOn(find('Doravi')!, 'animateCustom').mockImplementation(() => {});
  const showWithoutRibbon = vi.fn();
  void launchers.launchCaptainCutTapeTask(undefined, showWithoutRibbon);
  await game.play(2);
  expect(showWithoutRibbon).toHaveBeenCalledOnce();
});

test('Doravi can move again before the task that ends her fright is saved', async () => {
  game = await openStory('chaletInside');
  game.invite();
  const { clearLockedData } = find('Doravi')!;
  const calls: string[] = [];
  vi.mocked(clearLockedData).mockImplementation(() => calls.push('free'));
  void launchers.launchChaletInsideMonsterScene(() => calls.push('task done'));
  await game.play(5);
  expect(calls).toEqual(['free', 'task done']);
});

test('Kiana moves freely when the player skips the dialog in which she takes off her mask', async () => {
  game = await openStory('surferIsland');
  game.invite();
  const kiana = find('Kiana')!;
  vi.mocked(kiana.clearLockedData).mockImplementation(() => {
    kiana.data!.lockedData = {};
  });
  const animate = kiana.animateCustom.bind(kiana);
  let endTakeOff: (() => void) | undefined;
  vi.spyOn(kiana, 'animateCustom').mockImplementation((name, isLooped, onEnd) => {
    if (name === 'maskTakeoff') endTakeOff = onEnd;
    else animate(name, isLooped, onEnd);
  });
  const onEnd = vi.fn();
  void launchers.launchRevealSpiritMetaTaskDialog(onEnd);
  await game.play(5);
  expect(onEnd).toHaveBeenCalledOnce();
  endTakeOff!();
  await game.play();
  expect(kiana.data!.lockedData).toEqual({});

  // An earlier version has left her motions locked.
  kiana.data!.lockedData = { isAnimationLocked: true };
  game.room.tasks = done(28);
  await game.tell();
  expect(kiana.data!.lockedData).toEqual({});
});

test('the photo of the courtyard pays once, even if the game was closed before the end of its scene', async () => {
  game = await openStory('christmasCourtyard');
  const completionReward = [{ type: resourcesEnum.crystal, amount: 70 }];
  game.services['EventGameManager'] = { getEventByName: () => ({ config: { completionReward } }) };
  const prizes: unknown[] = [];
  // The window only says that the prize was taken.
  const takePrize = ({ reward, cb }: CompletionWindowActionOptions): void => {
    prizes.push(reward);
    cb?.();
  };
  game.actions[ACTIONS.SHOW_NEW_YEAR_EVENT_PHOTO_WINDOW] = takePrize;
  void launchers.launchChristmasPhotoChain();
  await game.play(5);
  void launchers.launchChristmasPhotoChain();
  await game.play(5);
  expect(prizes).toEqual([completionReward, []]);
});

test('a scene that fails still ends its task', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  game = await openStory('surferIsland');
  const block = game.listen('blockUserInput');
  const onEnd = vi.fn();
  await taskScene(() => {
    throw new Error('no surfer');
  })(onEnd);
  expect([onEnd.mock.calls.length, block.mock.lastCall]).toEqual([1, [false]]);
});

const scenes = Object.keys(launchers) as (keyof typeof launchers)[];
const cases = scenes.flatMap((name) => [[name, true] as const, [name, false] as const]);

test.each(cases)('%s calls back once, with characters in the room: %s', async (name, isEverybodyHere) => {
  game = await openStory('artistGarret');
  if (isEverybodyHere) game.invite();
  const block = game.listen('blockUserInput');
  const onEnd = vi.fn();
  if (name === 'launchFinishWorkDialog') void launchers[name]({ onEnd, itemNeutralUpdate: () => {} });
  else void launchers[name](onEnd);
  await game.play(60);
  expect([onEnd.mock.calls.length, game.hud.isShown, block.mock.lastCall]).toEqual([1, true, [false]]);
  // No dialog is played twice.
  expect(game.told.length).toBe(new Set(game.told).size);
});

test.each([
  [true, 1],
  [false, undefined],
])('the intro of an event is played and noted, with `hasDialogStep`: %s', async (hasDialogStep, step) => {
  game = await openStory('artistGarret');
  game.services['EventGameManager'] = { getEventByName: () => ({ config: { hasDialogStep } }) };
  tutorialMetaHelper.launchingEvent = true;
  const onEnd = vi.fn(() => expect(userStorage.getParam('fairEventIntroDone')).toBe(true));
  void tutorialMetaHelper.launchEventIntroDialog('fair', onEnd);
  await game.play(5);
  expect([game.told, onEnd.mock.calls.length]).toEqual([['dialog_fair_intro_part_1'], 1]);
  expect([userStorage.getParam('fairEventDialogStep'), tutorialMetaHelper.launchingEvent]).toEqual([
    step,
    false,
  ]);
  expect(game.hud.isShown).toBe(true);
});

test('a hand shows how furniture is moved, once for each scene', async () => {
  game = await openStory('artistGarret');
  const hand = node({ name: 'tutorialHandSofa', active: false });
  const front = node({ name: 'tutorialFrontLayer', y: 40, children: [hand] });
  const block = node({ name: 'DialogBlock', x: 100, scale: 2 });
  const dialogManager = node({ name: 'dialogManager', children: [block] });
  const image = node({ x: 300, y: 60, scaleX: -1, width: 80, height: 50 });
  const sofa = { viewComponent: make(itemViewMetaComponent, { roomImage: image }) };
  const scene = game.stage.canvas.parent!;
  game.stage.canvas.addChild(image);
  // Without the nodes of the dialogs, nothing happens.
  showHintOfMovingFurniture(sofa);
  scene.addChild(node({ name: 'CinematicManager', children: [front, dialogManager] }));
  const picture = image.toWorld({ x: 0, y: 0 }).x;
  showHintOfMovingFurniture(sofa);
  await game.play(0.1);
  const copy = block.children[0]!.children[0]!;
  expect(copy.worldMatrix().a).toBeCloseTo(image.worldMatrix().a);
  expect(copy.toWorld({ x: 0, y: 0 }).x - picture).toBeLessThan(50);
  const apart = () => hand.toWorld({ x: 0, y: 0 }).x - copy.toWorld({ x: 0, y: 0 }).x;
  // Twice the offset of the hand, because of the scale of the dialog block.
  expect(apart()).toBeCloseTo(300);
  await game.play(1.4);
  // The distance of the drag is doubled, too.
  expect(copy.toWorld({ x: 0, y: 0 }).x - picture).toBeGreaterThan(900);
  expect(apart()).toBeCloseTo(300);
  await game.play(1.6);
  expect(hand.isValid).toBe(true);
  game.emit('hideMoveFurnitureHint');
  await game.play(1);
  showHintOfMovingFurniture(sofa);
  expect([hand.isValid, block.children]).toEqual([false, []]);
});
