import { storage as deviceStorage, MemoryBacking } from '@quorvane/stage';
import { beforeEach, expect, test, vi } from 'vitest';
import { readDeviceRecords, writeDeviceRecords } from '#scripts/data-storage/deviceRecords';
import { storage } from './storage';

beforeEach(() => deviceStorage.setBacking(new MemoryBacking(200)));

test('values are stored beside the record of the player, which stays as it is', () => {
  const player = { _id: 'anna', _updateCount: 7 };
  writeDeviceRecords({ 'user-google-play': player });
  expect(storage.get('animation-speed')).toBeUndefined();
  expect(storage.set('animation-speed', 2)).toBe(true);
  expect(readDeviceRecords()).toEqual({ 'user-google-play': player, 'animation-speed': 2 });
  expect(storage.delete('animation-speed')).toBe(true);
  expect(readDeviceRecords()).toEqual({ 'user-google-play': player });
});

test('a full device refuses a new value, and the stored ones stay', () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  storage.set('a', 1);
  expect(storage.set('b', 'x'.repeat(300))).toBe(false);
  expect(readDeviceRecords()).toEqual({ a: 1 });
  warn.mockRestore();
});
