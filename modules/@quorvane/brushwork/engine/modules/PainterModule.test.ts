import { expect, test } from 'vitest';
import { painterWith } from '../../testing/scratchCard';
import type { ChangedPixel } from '../ChangedPixel';
import { PainterModule } from './PainterModule';

/** Accepts every batch and logs what happens to it. Batches are named by their length. */
class LoggingModule extends PainterModule {
  readonly log: string[] = [];
  /** The length of the batch that fails. */
  broken = 0;

  protected override _beforeHandlingChanges(): boolean {
    return true;
  }
  protected override async _handleChanges(changes: readonly ChangedPixel[]): Promise<void> {
    this.log.push(`${changes.length}`);
    if (changes.length === this.broken) throw new Error(`broken ${changes.length}`);
  }
  protected override _afterHandlingLastChangesInQueue(changes: readonly ChangedPixel[]): void {
    this.log.push(`last ${changes.length}`);
  }
}

const batch = (length: number): ChangedPixel[] => new Array(length);

async function loggingModule(options = {}): Promise<LoggingModule> {
  const module = new LoggingModule(options);
  await painterWith({ module }).initModules();
  return module;
}

test('batches are handled asynchronously, one after another', async () => {
  const module = await loggingModule();
  const runs = [1, 2, 3].map((length) => module.afterChanges(batch(length)));
  expect(module.log).toEqual([]);
  await Promise.all(runs);
  expect(module.log).toEqual(['1', '2', '3', 'last 3']);
});

test.each([
  [true, ['1', 'last 1']],
  [false, ['1', '2', '3', 'last 3']],
])(
  'a module that is disabled with `skipPending` %s while batches wait still logs %j',
  async (skipPending, lines) => {
    const module = await loggingModule();
    for (const length of [1, 2, 3]) void module.afterChanges(batch(length));
    const done = module.disable(skipPending);
    void module.afterChanges(batch(4));
    await done;
    expect(module.log).toEqual(lines);
  },
);

test('a full queue keeps the newest batch, and the one being handled', async () => {
  const module = await loggingModule({ changesHandlingQueueMaxSize: 2 });
  await Promise.all([1, 2, 3, 4].map((length) => module.afterChanges(batch(length))));
  expect(module.log).toEqual(['1', '4', 'last 4']);
  const single = await loggingModule({ changesHandlingQueueMaxSize: 1 });
  await Promise.all([1, 2, 3].map((length) => single.afterChanges(batch(length))));
  expect(single.log).toEqual(['1', '3', 'last 3']);
});

test('a failed batch is reported, and the later ones are still handled', async () => {
  const module = await loggingModule();
  module.broken = 1;
  const runs = [1, 2].map((length) => module.afterChanges(batch(length)));
  await expect(Promise.all(runs)).rejects.toThrow('broken 1');
  await module.afterChanges(batch(3));
  expect(module.log).toEqual(['1', '2', 'last 2', '3', 'last 3']);
});

test('a module needs init options, and is initialised once, after its imports', async () => {
  const order: unknown[] = [];
  class NamedModule extends PainterModule {
    protected override async _init(options: { name?: string }): Promise<void> {
      await null;
      order.push(options.name);
    }
  }
  const late = new NamedModule();
  const painter = painterWith({ early: new NamedModule({ imports: { friend: 'late' } }), late });
  await painter.init(1, 1);
  await expect(late.init()).rejects.toThrow('no init options');
  await painter.initModules({ early: { name: 'early' }, late: { name: 'late' } });
  expect(late.init()).toBe(late.init());
  expect(order).toEqual(['late', 'early']);
});

test('unknown and circular imports are refused', async () => {
  const lonely = new PainterModule({ imports: { friend: 'nobody' } });
  await expect(painterWith({ lonely }).init(1, 1)).rejects.toThrow('Unknown module to import: nobody');
  expect(() => lonely._getModule('friend')).toThrow('PainterModule: module "friend" not imported');
  const circle = painterWith({
    a: new PainterModule({ imports: { next: 'b' } }),
    b: new PainterModule({ imports: { next: 'a' } }),
  });
  await circle.init(1, 1);
  await expect(circle.initModules()).rejects.toThrow('circular import');
});
