import { MemoryBacking, storage } from '@quorvane/stage';
import { beforeEach, expect, test, vi } from 'vitest';
import { LocalStorage } from './LocalStorage';

/** Letters that fit on the device. */
const CAPACITY = 60;

beforeEach(() => storage.setBacking(new MemoryBacking(CAPACITY)));

test('values are stored under a prefix, and removed without touching others', async () => {
  const mine = new LocalStorage();
  mine.setPrefix('p');
  storage.set('q.k', '5');
  await mine.setItem('k', 1);
  await mine.setItem('a.b', { c: [true] });
  expect([storage.get('p.k'), await mine.getItem('a.b'), await mine.getItem('none')]).toEqual([
    '1',
    { c: [true] },
    null,
  ]);
  expect((await mine.getKeys()).sort()).toEqual(['a.b', 'k']);
  await mine.clear();
  expect([storage.keys(), storage.get('q.k')]).toEqual([['q.k'], '5']);
});

test('a broken text reads as undefined, and writing to a full device fails', async () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const local = new LocalStorage();
  storage.set('broken', '{');
  expect(await local.getItem('broken')).toBeUndefined();
  expect(warn).toHaveBeenCalledOnce();
  warn.mockRestore();
  await expect(local.setItem('big', 'x'.repeat(CAPACITY))).rejects.toThrow();
});

test('clearing a storage without a prefix deletes nothing', async () => {
  storage.set('save', '1');
  await new LocalStorage().clear();
  expect(storage.get('save')).toBe('1');
});
