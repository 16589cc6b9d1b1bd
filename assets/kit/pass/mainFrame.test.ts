import { Button } from '@quorvane/stage';
import { expect, test } from 'vitest';
import { mainFrame } from './mainFrame';

test('a tap on the tab of the rewards does nothing if the pass has no other tab', () => {
  const answers = (hasTasks: boolean) =>
    mainFrame(hasTasks).child('rewards')!.getComponent(Button)!.clickEvents.length;
  expect([answers(true), answers(false)]).toEqual([1, 0]);
});
