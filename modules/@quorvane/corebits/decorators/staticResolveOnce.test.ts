import { expect, test } from 'vitest';
import { staticResolveOnce } from './staticResolveOnce';

test('a decorated method runs once for all objects, and again only after a failure', async () => {
  const runs: string[] = [];
  class Sdk {
    constructor(private readonly name: string) {}
    @staticResolveOnce()
    async init(fail: boolean): Promise<string> {
      runs.push(this.name);
      if (fail) throw new Error('no network');
      return this.name;
    }
  }
  const [a, b] = [new Sdk('a'), new Sdk('b')];
  const failed = await Promise.allSettled([a.init(true), b.init(false)]);
  expect(failed.map((result) => result.status)).toEqual(['rejected', 'rejected']);
  expect(await Promise.all([b.init(false), a.init(true)])).toEqual(['b', 'b']);
  expect(await a.init(true)).toBe('b');
  expect(runs).toEqual(['a', 'b']);
});
