import { globals } from '@quorvane/stage';
import { createStage } from '@quorvane/stage/testing';
import { expect, test } from 'vitest';
import { busy } from './busy';

const isMarked = () => globals['placingItem'];
const endless = () => new Promise<never>(() => {});

test('a busy flag stays set until the last overlapping task is over, even if one fails', async () => {
  let finish = (): void => {};
  const long = busy.during('placingItem', () => new Promise<void>((resolve) => (finish = resolve)));
  const broken = busy.during('placingItem', () => Promise.reject(new Error('broken')));
  expect(isMarked()).toBe(true);
  await expect(broken).rejects.toThrow('broken');
  expect(isMarked()).toBe(true);
  finish();
  await long;
  expect(isMarked()).toBe(false);
});

test('a task whose scene is destroyed no longer keeps the busy flag set', async () => {
  const stage = createStage();
  void busy.during('placingItem', endless);
  stage.destroy();
  expect(isMarked()).toBe(false);
  expect(await busy.during('placingItem', isMarked)).toBe(true);
  expect(isMarked()).toBe(false);
});
