import { expect, test } from 'vitest';
import { findRefusedWindows } from './findRefusedWindows';

const EVENT = 'scripts/configs/event-games/events/fair.ts';

test.each([
  [
    "the hooks of events must not run a window's action directly",
    EVENT,
    'await actions.run(ACTIONS.SHOW_FAIR_WINDOW, { reward });',
    [`${EVENT}: SHOW_FAIR_WINDOW`],
  ],
  [
    'the hooks of events may open windows through `showWindow`',
    EVENT,
    'await showWindow(actions, ACTIONS.SHOW_FAIR_WINDOW, { reward });',
    [],
  ],
  [
    'other code may run it directly',
    'scripts/meta/a.ts',
    'void runAction(ACTIONS.SHOW_SETTINGS_WINDOW);',
    [],
  ],
  [
    'the flags to ignore must not be listed by hand',
    'scripts/meta/a.ts',
    'run(window, { ignoreBlockingGameFlags: [GameFlags.PLACING_ITEM] });',
    ['scripts/meta/a.ts: ignoreBlockingGameFlags'],
  ],
  [
    'the flags to ignore may come from `opensDuring`',
    'scripts/meta/a.ts',
    'run(window, opensDuring.placing);',
    [],
  ],
])('%s', (_, file, text, found) => {
  expect(findRefusedWindows(file, text)).toEqual(found);
});
