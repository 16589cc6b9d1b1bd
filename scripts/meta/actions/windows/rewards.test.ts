import { type WindowComponent, WindowLayoutComponent } from '@quorvane/playrig';
import { definePrefab, errorHook, make, node } from '@quorvane/stage';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { config } from '#scripts/configs/config';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { AwardsWindowLayoutComponent } from '../../windows/awards/AwardsWindowLayoutComponent';
import { ShowAwardsWindowAction, type ShowAwardsWindowActionOptions } from './ShowAwardsWindowAction';
import { ShowConfirmItemSaleWindowAction } from './ShowConfirmItemSaleWindowAction';
import { openWindows } from './windows.fixture';

const { experienceLevel, money } = resourcesEnum;
const {
  CALLER_GIVE_REWARD,
  CALLER_PLAY_SOUND,
  CALLER_TOGGLE_MUSIC,
  CALLER_SHOW_PHOTO_CAPTURE,
  CALLER_WAIT_WINDOW,
} = ShowAwardsWindowAction;

class Icon extends WindowLayoutComponent {
  override setContent(): void {}
}
const resource = { prefab: definePrefab(() => node({ components: [make(Icon)] })) };

function awards(): AwardsWindowLayoutComponent {
  const row = node();
  const layout = make(AwardsWindowLayoutComponent, { _awardResources: row });
  layout.initialize({ resource });
  return layout;
}

let screen: ReturnType<typeof openWindows>;
beforeEach(() => {
  screen = openWindows({ layouts: { content: awards } });
});
afterEach(() => {
  vi.restoreAllMocks();
  screen.close();
});

async function celebrate(options: Partial<ShowAwardsWindowActionOptions> = {}) {
  const caller = screen.callerOf(
    [CALLER_GIVE_REWARD, 'pay'],
    [CALLER_TOGGLE_MUSIC, 'music'],
    [CALLER_SHOW_PHOTO_CAPTURE, 'photo'],
    [CALLER_WAIT_WINDOW, 'wait'],
  );
  const userStorage = {
    getParam: () => undefined,
    getResource: (id: number) => (id === experienceLevel ? 5 : 0),
  } as unknown as ShowAwardsWindowActionOptions['userStorage'];
  const cb = () => screen.ran.push('done');
  await screen.show(
    new ShowAwardsWindowAction({ ...screen.options, config, userStorage, caller, cb, ...options }),
  );
  return screen.window;
}

/** Presses the button that sends this event. */
const press = (window: WindowComponent, event: string) => window.events.emit(event).catch(() => {});

test('the reward is paid once, even if the player taps both buttons', async () => {
  const reward = [
    { type: money, amount: 20 },
    { type: money, amount: 30 },
  ];
  const onPaid = vi.fn();
  const window = await celebrate({ reward, rewardSource: 'completeRoom', onPaid });
  for (const event of ['share', 'giveReward', 'share']) void press(window, event);
  await screen.stage.play(1);
  expect(screen.ran).toEqual(['music', 'pay', 'music', 'photo', 'wait', 'done']);
  const paid = screen.optionsOf['pay'] as { reward: { amount: number; animatedNode?: unknown }[] };
  expect(paid).toMatchObject({ rewardSource: 'completeRoom', waitAnimation: false });
  expect(onPaid).toHaveBeenCalledOnce();
  expect(paid.reward.map(({ amount, animatedNode }) => [amount, Boolean(animatedNode)])).toEqual([
    [20, true],
    [30, true],
  ]);
});

test('the reward is paid even if taking the photo fails', async () => {
  screen.plays['photo'] = () => Promise.reject(new Error('No camera'));
  void press(await celebrate(), 'share');
  await screen.stage.play(1);
  expect(screen.ran).toEqual(['music', 'pay', 'music', 'photo', 'done']);
});

// The row of a level holds the reward for reaching the next one.
test.each([
  ['the reward of the given level', { rewardLevel: 3 }, config.general.experienceLevels[2].reward],
  ['the reward of the current level by default', {}, config.general.experienceLevels[4].reward],
  ['nothing for an unknown level', { rewardLevel: 9999 }, []],
])('the window pays %s', async (_, options, reward) => {
  const window = await celebrate(options);
  void press(window, 'giveReward');
  await screen.stage.play(1);
  const paid = screen.optionsOf['pay']['reward'] as { type: number; amount: number }[];
  expect(paid.map(({ type, amount }) => [type, amount])).toEqual(
    reward.map(({ type, amount }) => [type, amount]),
  );
});

test('fireworks sound for a finished room, but not for half of it', async () => {
  const caller = screen.callerOf([CALLER_PLAY_SOUND, 'sound']);
  // The first sound is the same for both; `optionsOf` has the last one.
  await celebrate({ caller, prizeNumber: 1 });
  expect(screen.ran.splice(0)).toEqual(['sound']);
  await celebrate({ caller, prizeNumber: 2 });
  expect([screen.ran, screen.optionsOf['sound']]).toEqual([
    ['sound', 'sound'],
    { soundName: 'levelWinFireworks1' },
  ]);
});

test('if the reward can’t be paid, the window closes and the music plays again', async () => {
  screen.plays['pay'] = () => Promise.reject(new Error('No room'));
  const window = await celebrate();
  const fault = window.events.emit('giveReward').catch((error: Error) => error.message);
  await screen.stage.play(1);
  expect([await fault, window.isValid, screen.ran]).toEqual(['No room', false, ['music', 'pay', 'music']]);
  // `initial` leaves the player's stored choice as it is.
  expect(screen.optionsOf['music']).toEqual({ mute: false, initial: true });
});

test('without an action that pays, the reward does not count as taken', async () => {
  const window = await celebrate({ caller: screen.callerOf() });
  void press(window, 'giveReward');
  await screen.stage.play(1);
  expect([window.isValid, screen.ran]).toEqual([false, []]);
});

test('the music goes on if the scene ends while the window appears', async () => {
  const opening = celebrate().catch(() => {});
  await screen.stage.play(0.05);
  screen.window.node.destroy();
  await opening;
  expect(screen.ran).toEqual([]);
});

test('an item is sold only when the player confirms it, and only once', async () => {
  const faults: unknown[] = [];
  const stop = errorHook.on((error) => faults.push(error));
  const onSell = vi.fn();
  const sale = { config, sellConfig: { type: money, amount: 3 }, mergeItemId: 1001, onSell };
  const ask = () => screen.show(new ShowConfirmItemSaleWindowAction({ ...screen.options, ...sale }));
  await ask();
  await screen.window.emitEventClose();
  await screen.stage.play(1);
  expect(onSell).not.toHaveBeenCalled();
  await ask();
  const { window } = screen;
  for (let tap = 0; tap < 2; tap++) void press(window, 'sell');
  await screen.stage.play(1);
  expect([onSell.mock.calls.length, window.isValid, faults]).toEqual([1, false, []]);
  stop();
});
