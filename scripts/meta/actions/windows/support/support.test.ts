import { errorHook, make } from '@quorvane/stage';
import { afterEach, expect, test, vi } from 'vitest';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import type { SupportMessage } from '../../../modules/support/supportMessageServices';
import { RewardWindowLayoutComponent } from '../../../windows/rewards/RewardWindowLayoutComponent';
import type { RewardTexts } from '../events/rewardTexts';
import { openWindows } from '../windows.fixture';
import { ShowCompensationMessageWindowAction } from './ShowCompensationMessageWindowAction';
import { ShowSupportMessageWindowAction } from './ShowSupportMessageWindowAction';

let screen: ReturnType<typeof openWindows>;
afterEach(() => {
  screen.close();
  vi.restoreAllMocks();
});

const TAKE = RewardWindowLayoutComponent.EVENT_RECEIVE_CLICK;
const languageHelper = { get: (key: string) => key as never };
const texts = (kind: 'compensation' | 'reward'): RewardTexts => ({
  header: `${kind}MessageTitle`,
  message: `${kind}MessageText`,
  rewardsLabel: 'yourRewards',
});
const open = () => {
  screen = openWindows({ layouts: { content: () => make(RewardWindowLayoutComponent) } });
};

type Pay = { onPaid?: () => unknown };

async function openMessage(message: Partial<SupportMessage> = {}) {
  open();
  const said = vi.spyOn(RewardWindowLayoutComponent.prototype, 'setMessage');
  const notes: string[] = [];
  const items = [
    { type: 'mergeItem', id: 42, amount: 2 },
    { type: 'resource', id: '2', amount: 50 },
  ];
  await screen.show(
    new ShowSupportMessageWindowAction({
      ...screen.options,
      languageHelper,
      caller: screen.callerOf([ShowSupportMessageWindowAction.CALLER_RECEIVE, 'pay']),
      supportMessage: { _id: 'a', type: 'compensation', payload: { items }, ...message },
      supportModule: {
        notePaid: () => void notes.push('paid'),
        processMessage: () => void notes.push('processed'),
      },
      textsConfig: { compensation: texts('compensation'), reward: texts('reward') },
    }),
  );
  return { notes, text: said.mock.lastCall?.[0] };
}

test.each([
  [{ type: 'reward', message: 'Hello Anna' }, 'Hello Anna'],
  [{ type: 'reward', message: '' }, 'rewardMessageText'],
  [{ type: 'compensation', message: 'Hello Anna' }, 'compensationMessageText'],
  [{ type: 'something new' }, 'compensationMessageText'],
])('only a reward can bring a text of its own: the message %j says "%s"', async (message, expected) => {
  expect((await openMessage(message)).text).toBe(expected);
});

test('a message is paid and processed once, even if something fails after the payment', async () => {
  const { notes } = await openMessage();
  screen.plays['pay'] = async ({ onPaid }: Pay) => {
    await onPaid?.();
    throw new Error('Nothing to fly to');
  };
  const logged: unknown[] = [];
  const forget = errorHook.on((error) => void logged.push(error));
  await Promise.all([screen.emit(TAKE), screen.emit(TAKE)]);
  forget();
  expect(logged).toHaveLength(1);
  expect([notes, screen.ran, screen.isOpen]).toEqual([['paid', 'processed'], ['pay'], false]);
  expect(screen.optionsOf['pay']?.['reward']).toMatchObject([
    { type: resourcesEnum.mergeItem, mergeItemId: 42, amount: 2 },
    { type: 2, amount: 50 },
  ]);
});

test('if the payment fails, the window closes and the message stays unprocessed', async () => {
  const { notes } = await openMessage();
  screen.plays['pay'] = () => Promise.reject(new Error('No room'));
  await expect(screen.emit(TAKE)).rejects.toThrow('No room');
  expect([notes, screen.isOpen]).toEqual([[], false]);
});

test('a compensation is paid once, and calls `cb` only then', async () => {
  const events: string[] = [];
  const showIt = async (pay: (options: Pay) => unknown) => {
    open();
    screen.plays['pay'] = pay;
    await screen.show(
      new ShowCompensationMessageWindowAction({
        ...screen.options,
        languageHelper,
        reward: [{ type: 2, amount: 1 }],
        textsConfig: texts('compensation'),
        caller: screen.callerOf([ShowCompensationMessageWindowAction.CALLER_RECEIVE, 'pay']),
        onPaid: () => events.push('marked'),
        cb: () => events.push('goes on'),
      }),
    );
    await Promise.all([screen.emit(TAKE), screen.emit(TAKE)]).catch(() => events.push('failed'));
    expect(screen.isOpen).toBe(false);
  };
  await showIt(() => Promise.reject(new Error('No room')));
  screen.close();
  await showIt(({ onPaid }) => onPaid?.());
  expect(events).toEqual(['failed', 'marked', 'goes on']);
});
