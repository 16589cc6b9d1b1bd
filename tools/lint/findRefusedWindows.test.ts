import { expect, test } from 'vitest';
import { findRefusedWindows } from './findRefusedWindows';

const EVENT = 'scripts/configs/event-games/events/fair.ts';

test.each([
  [EVENT, 'await actions.run(ACTIONS.SHOW_FAIR_WINDOW, { reward });', [`${EVENT}: SHOW_FAIR_WINDOW`]],
  [EVENT, 'await showWindow(actions, ACTIONS.SHOW_FAIR_WINDOW, { reward });', []],
  ['scripts/meta/a.ts', 'void runAction(ACTIONS.SHOW_SETTINGS_WINDOW);', []],
  [
    'scripts/meta/a.ts',
    'run(window, { ignoreBlockingGameFlags: [GameFlags.PLACING_ITEM] });',
    ['scripts/meta/a.ts: ignoreBlockingGameFlags'],
  ],
  ['scripts/meta/a.ts', 'run(window, opensDuring.placing);', []],
])('checks whether a busy game may refuse windows that %s opens: %s', (file, text, found) => {
  expect(findRefusedWindows(file, text)).toEqual(found);
});
