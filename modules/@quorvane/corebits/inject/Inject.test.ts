import { afterEach, expect, test } from 'vitest';
import { DI } from '../di';
import { Inject } from './Inject';
import { DIInjectRegistry } from './registry';

class Scene {
  @Inject('cup') readonly cup!: object;
  @Inject() readonly _cup!: object;
  @Inject('cup', false) readonly fresh!: object;
  /** Only the first "_" isn't part of the key. */
  @Inject() readonly __deep!: object;
}

afterEach(() => Inject.setRegistry(null));

test('each object looks up an injected property on its first read and caches it, unless `cache` is off', () => {
  const scene = new Scene();
  expect(() => scene.cup).toThrow('Not found inject registry, need call Inject.setRegistry()');

  Inject.setRegistry(new DIInjectRegistry(new DI({ cup: DI.closure(() => ({})), _deep: DI.value('deep') })));
  expect(scene.cup).toBe(scene.cup);
  expect(scene._cup).not.toBe(scene.cup);
  expect(new Scene().cup).not.toBe(scene.cup);
  expect(scene.fresh).not.toBe(scene.fresh);
  expect(scene.__deep).toBe('deep');
});
