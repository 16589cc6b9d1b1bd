import { ControlComponent } from '@quorvane/playrig';
import { make, node } from '@quorvane/stage';
import { afterEach, expect, test } from 'vitest';
import { UserDataSelectionOptionCardComponent } from '../../windows/user-data-selection/UserDataSelectionOptionCardComponent';
import { ShowUserDataSelectionWindowAction } from './ShowUserDataSelectionWindowAction';
import { openWindows } from './windows.fixture';

let screen: ReturnType<typeof openWindows>;
afterEach(() => screen.close());

test('the choice between saved games waits for its texts, and can be repeated after a failure', async () => {
  let haveTexts = () => {};
  const settled = () => new Promise<void>((resolve) => (haveTexts = resolve));
  screen = openWindows({ services: { languageHelper: { settled } } });
  const { CALLER_MOVE_NODE_TO_TOP, CALLER_SELECT_USER_DATA } = ShowUserDataSelectionWindowAction;
  const caller = screen.callerOf([CALLER_MOVE_NODE_TO_TOP, 'lift'], [CALLER_SELECT_USER_DATA, 'keep']);
  const shown = new ShowUserDataSelectionWindowAction({ ...screen.options, caller, mergeData: [] }).run();
  await screen.stage.play(1);
  expect(screen.isOpen).toBe(false);
  haveTexts();
  await screen.stage.play(1);
  await shown;
  const { window } = screen;
  const choose = (id: string) =>
    window.events.emit(UserDataSelectionOptionCardComponent.EVENT_SELECT_USER_DATA, id);

  screen.plays['keep'] = () => Promise.reject(new Error('No net'));
  await expect(choose('phone')).rejects.toThrow('No net');
  expect(screen.windowManager.getWindowCount()).toBe(1);

  const button = node({ active: false, components: [make(ControlComponent)] });
  window.node.addChild(button);
  // Until then, a tap is still meant for what was there before.
  for (const isShown of [false, true]) {
    await screen.stage.play(0.4);
    expect(button.active).toBe(isShown);
  }

  screen.plays['keep'] = () => {};
  // Only the first of two quick choices counts.
  const choices = Promise.all([choose('phone'), choose('tablet')]);
  await screen.stage.play(1);
  await choices;
  expect(screen.ran).toEqual(['lift', 'keep', 'keep', 'lift']);
  expect(screen.optionsOf['keep']).toEqual({ id: 'phone' });
  // The second `lift` lets the player touch again what lies below the window.
  expect(screen.optionsOf['lift']).toMatchObject({ disableBackInteraction: false, showHighlight: false });
  expect(screen.windowManager.getWindowCount()).toBe(0);
});
