import { ButtonControlComponent, WindowComponent } from '@quorvane/playrig';
import { make, node } from '@quorvane/stage';
import { createStage } from '@quorvane/stage/testing';
import { expect, test } from 'vitest';
import { CloseUpComponent } from './CloseUpComponent';

test('a window is less high while it has no account button', () => {
  const stage = createStage();
  const account = node({ active: false, components: [make(ButtonControlComponent)] });
  const row = node({ children: [account] });
  const content = node({ components: [make(CloseUpComponent, { _row: row, height: 100 })], children: [row] });
  const window = node({ height: 900, components: [make(WindowComponent)], children: [content] });
  stage.canvas.addChild(window);
  const heights = [false, true, false].map((isThere) => {
    account.active = isThere;
    stage.advance(0.05);
    return window.height;
  });
  expect(heights).toEqual([800, 900, 800]);
});
