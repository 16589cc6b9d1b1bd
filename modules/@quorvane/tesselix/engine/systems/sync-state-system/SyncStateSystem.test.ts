import { expect, test, vi } from 'vitest';
import { boardFrom } from '../../testing';
import { PipelineProcessSystem } from '../pipeline-system/PipelineSystem';
import { SyncAdapter, SyncStateSystem } from './SyncStateSystem';

/** Sets a state after the last pass of a run, as the tutorial does. */
class LateWriter extends PipelineProcessSystem {
  state = '';

  constructor(private readonly _write: (state: string) => void) {
    super();
  }

  override postProcess() {
    if (this.state) this._write(this.state);
  }
}

const play = (syncStates: string[] = ['drop', 'merge', 'sale']) => {
  const syncAdapter = new SyncAdapter();
  const save = vi.spyOn(syncAdapter, 'save').mockReturnValue(true);
  let late!: LateWriter;
  const board = boardFrom('.', {
    rules: ({ world }) => {
      late = new LateWriter((state) => world.setState(state, true));
      return [late, new SyncStateSystem(world, { syncAdapter, syncStates })];
    },
  });
  /** Returns how often the run saved the board. */
  const run = (...states: string[]) => {
    save.mockClear();
    for (const state of states) board.world.setState(state, true);
    board.run();
    return save.mock.calls.length;
  };
  return { run, save, late };
};

test('a pass with any of the `syncStates` saves the board once', () => {
  const { run, late } = play();
  expect([run(), run('drop', 'merge', 'sale'), run('tap')]).toEqual([0, 1, 0]);
  // A state that a rule sets after the last pass counts as another pass.
  late.state = 'merge';
  expect([run(), run('drop')]).toEqual([1, 2]);
  expect(play([]).run('drop')).toBe(0);
});

test('a failed save is repeated in the next run', () => {
  const { run, save } = play();
  save.mockReturnValueOnce(false);
  expect([run('drop'), run(), run()]).toEqual([1, 1, 0]);
});

test('without an adapter nothing is loaded or saved', () => {
  const system = new SyncStateSystem(boardFrom('.').world);
  expect([system.load(), system.save()]).toEqual([null, false]);
});
