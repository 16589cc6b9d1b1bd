import { make, Skeleton } from '@quorvane/stage';
import { afterEach, expect, test } from 'vitest';
import { createTestScene } from '../helpers/kit.fixture';
import { HiddenByWindowsComponent } from './HiddenByWindowsComponent';

let kit: ReturnType<typeof createTestScene>;
afterEach(() => kit.close());

test('a hand is hidden as long as a window is open, even if the window opened later', async () => {
  let isOpen = false;
  kit = createTestScene({ WindowsHelper: { isWindowOpened: () => isOpen } });
  const hand = kit.add(make(HiddenByWindowsComponent));
  const look = hand.node.addComponent(Skeleton);
  const isSeen = async (open: boolean) => {
    isOpen = open;
    await kit.stage.play(0.1);
    return look.enabled;
  };
  expect([await isSeen(false), await isSeen(true), await isSeen(false)]).toEqual([true, false, true]);
});
