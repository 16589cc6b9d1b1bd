import { make, node, Sheet, Sprite, SpriteFrame, setSheetPreparer } from '@quorvane/stage';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { picturesReady } from './picturesReady';

const sheet = () => new Sheet(8, 8, 'faces.webp', 1, async () => new Blob());
const shown = (texture: Sheet) => make(Sprite, { spriteFrame: new SpriteFrame(texture) });
/** Calls that complete the loading of a sheet, by sheet. */
let arrivals: Map<Sheet, () => void>;

beforeEach(() => {
  vi.useFakeTimers();
  arrivals = new Map();
  setSheetPreparer((late) => new Promise((resolve) => arrivals.set(late, resolve)));
});
afterEach(() => {
  vi.useRealTimers();
  setSheetPreparer(async () => {});
});

test('a card is ready when all its pictures can be drawn, or when loading takes too long', async () => {
  const [face, things] = [sheet(), sheet()];
  const inside = node({ components: [shown(things)] });
  const card = node({ components: [shown(face)], children: [inside, node({ components: [shown(things)] })] });
  const isReady = vi.fn();
  void picturesReady(card).then(isReady);
  await vi.advanceTimersByTimeAsync(100);
  expect([...arrivals.keys()]).toEqual([face, things]);
  arrivals.get(face)!();
  await vi.advanceTimersByTimeAsync(100);
  expect(isReady).not.toHaveBeenCalled();
  arrivals.get(things)!();
  await vi.advanceTimersByTimeAsync(0);
  expect(isReady).toHaveBeenCalledOnce();

  // This time, nothing arrives.
  void picturesReady(card).then(isReady);
  await vi.advanceTimersByTimeAsync(10_000);
  expect(isReady).toHaveBeenCalledTimes(2);
});
