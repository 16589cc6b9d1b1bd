import { beforeEach, expect, test, vi } from 'vitest';
import { MemoryBacking, storage } from '.';
import { pageStorage } from './storage';

// The device has room for 20 characters, keys included.
beforeEach(() => storage.setBacking(new MemoryBacking(20)));

test('texts are stored by key, and the keys are listed in alphabetical order', () => {
  storage.set('b', '');
  storage.set('a', '1');
  storage.set('b', '2');
  expect([storage.get('b'), storage.get('c'), storage.keys()]).toEqual(['2', null, ['a', 'b']]);
  storage.remove('a');
  storage.set('c', '3');
  expect(storage.keys()).toEqual(['b', 'c']);
  storage.clear();
  expect([storage.keys(), storage.get('b')]).toEqual([[], null]);
});

test('a text that does not fit is refused, and the old one stays', () => {
  storage.set('save', 'old');
  expect(() => storage.set('save', 'x'.repeat(17))).toThrow('There is no room left to store "save"');
  expect(storage.get('save')).toBe('old');
  // With its key, this text has exactly 20 characters.
  storage.set('save', 'x'.repeat(16));
});

test('a damaged storage of the browser is not used', () => {
  const getItem = () => {
    throw new Error('NS_ERROR_FILE_CORRUPTED');
  };
  vi.stubGlobal('window', { localStorage: { getItem } });
  expect(pageStorage('localStorage')).toBeNull();
  vi.unstubAllGlobals();
});
