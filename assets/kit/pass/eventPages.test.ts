import { WindowComponent } from '@quorvane/playrig';
import { make } from '@quorvane/stage';
import { expect, test } from 'vitest';
import { PageToReadComponent, steps } from './eventPages';

test.each([
  ['without a button closes', true],
  ['with a button stays', false],
])('a page %s when the player taps beside its window', (_, closesOnTap) => {
  const page = steps([['passes/level-reached', 'cashDashStepLevels']], closesOnTap);
  const [layout, window] = [page.getComponent(PageToReadComponent)!, make(WindowComponent)];
  window.initialize('info', { outerClose: false });
  layout.window = window;
  layout.initialize();
  expect(window.hasOuterClose).toBe(closesOnTap);
});
