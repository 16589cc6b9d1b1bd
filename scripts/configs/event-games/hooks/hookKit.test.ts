import { WindowComponent } from '@quorvane/playrig';
import { expect, onTestFinished, test } from 'vitest';
import { BaseWindowAction } from '#scripts/meta/actions/windows/BaseWindowAction';
import { openWindows } from '#scripts/meta/actions/windows/windows.fixture';
import { ACTIONS } from '../../constants/ActionConstants';
import { showGift, showWindow } from './hookKit';

test('an event goes on only when its window and the one opened from it are closed', async () => {
  const screen = openWindows();
  onTestFinished(() => screen.close());
  screen.services['WindowManager'] = screen.windowManager;
  const run = async (_: string, options = {}) => {
    await new BaseWindowAction({ ...screen.options, ...options }).run();
  };
  let isOver = false;
  void showWindow({ run }, ACTIONS.SHOW_CASH_DASH_START_WINDOW).then(() => {
    isOver = true;
  });
  await screen.stage.play(1);
  await screen.show(new BaseWindowAction(screen.options));
  expect(isOver).toBe(false);
  // Closes the second window, under which the first one comes back.
  await screen.emit(WindowComponent.EVENT_CLOSE);
  expect(isOver).toBe(false);
  await screen.emit(WindowComponent.EVENT_CLOSE);
  expect([isOver, screen.isOpen]).toEqual([true, false]);
});

test.each(['cb', 'callback'])('a gift counts as paid if its window calls only `%s`', async (name) => {
  const screen = openWindows();
  onTestFinished(() => screen.close());
  screen.services['WindowManager'] = screen.windowManager;
  const log: string[] = [];
  const run = async (_: string, options = {}) => {
    (options as Record<string, () => void>)[name]!();
    log.push('window closes');
  };
  const onPaid = () => void log.push('marked as paid');
  expect(await showGift({ run }, ACTIONS.SHOW_GAME_BIRTHDAY_WINDOW, { onPaid })).toBe(true);
  expect(log).toEqual(['marked as paid', 'window closes']);
});
