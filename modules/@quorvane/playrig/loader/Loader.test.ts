import { type Asset, bundles, errorHook, JsonAsset, memorySource, Prefab } from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { BundleLoadTask } from './BundleLoadTask';
import { Loader } from './Loader';
import { LoadTask } from './LoadTask';
import { SceneLoader } from './SceneLoader';

let stage: TestStage;
beforeEach(() => {
  stage = createStage();
});
afterEach(() => {
  bundles.setSource(null);
  stage.destroy();
});

class ByHand extends LoadTask<string> {
  private end!: (result: string) => void;
  constructor(readonly name = '') {
    super();
  }
  override load(): Promise<string> {
    return new Promise((resolve) => {
      this.end = resolve;
    });
  }
  report(done: number, total: number): void {
    this._processProgress(done, total);
  }
  async finish(error: unknown = null): Promise<void> {
    this.end(await this._processComplete(error, this.name));
  }
}

function logOf(loader: Loader): string[] {
  const log: string[] = [];
  const name = (task: LoadTask): string => (task as ByHand).name;
  loader.on(Loader.EVENT_START_TASK, (task: LoadTask) => void log.push(`start ${name(task)}`));
  loader.on(Loader.EVENT_PROGRESS, (progress: number) => void log.push(`progress ${progress.toFixed(2)}`));
  loader.on(
    Loader.EVENT_ERROR,
    (error: Error, _: unknown, task: LoadTask) => void log.push(`error ${error.message} ${name(task)}`),
  );
  loader.on(Loader.EVENT_FINISH_TASK, (task: LoadTask) => void log.push(`finish ${name(task)}`));
  loader.on(Loader.EVENT_COMPLETE, () => void log.push('complete'));
  return log;
}

test('progress combines units and finished tasks, and an error finishes only its own task', async () => {
  const [a, b] = [new ByHand('a'), new ByHand('b')];
  const loader = new Loader([a, b]);
  const log = logOf(loader);
  const done = loader.load();
  a.report(5, 10);
  expect([loader.totalCount, loader.completedCount, loader.progressTasks]).toEqual([11, 5, 0]);
  // The mean of 5 out of 11 units and 0 out of 2 tasks. Until it reports, "b" counts as one unit.
  expect(loader.progress).toBeCloseTo(5 / 11 / 2);
  await a.finish(new Error('lost'));
  expect([loader.progressTasks, loader.getTasksInProgress(), loader.isComplete]).toEqual([0.5, [b], false]);
  b.report(1, 1);
  // Units that a failed task still reports count, too.
  a.report(10, 10);
  await b.finish();
  await done;
  expect(log).toEqual([
    'start a',
    'start b',
    'progress 0.23',
    'error lost a',
    'progress 0.48',
    'finish a',
    'progress 0.52',
    'progress 0.75',
    'progress 1.00',
    'finish b',
    'complete',
  ]);
  // Nothing is left, so this ends at once and emits nothing.
  await loader.load();
  expect(log).toHaveLength(11);
});

test('a task can add others, which start before it counts as finished', async () => {
  const [parent, child] = [new ByHand('parent'), new ByHand('child')];
  parent.on(LoadTask.EVENT_SUBTASKS_REQUEST, () => [child]);
  // A listener needn't return anything.
  parent.on(LoadTask.EVENT_SUBTASKS_REQUEST, () => undefined);
  const loader = new Loader([parent]);
  const log = logOf(loader);
  const done = loader.load();
  await parent.finish();
  expect(log.filter((entry) => !entry.startsWith('progress'))).toEqual([
    'start parent',
    'start child',
    'finish parent',
  ]);
  await child.finish();
  await done;
});

test('a failing listener does not keep the run from ending', async () => {
  const faults: unknown[] = [];
  const unhook = errorHook.on((error) => faults.push(error));
  // The base class can't load anything, so this task fails.
  const loader = new Loader([new LoadTask()]);
  for (const event of [Loader.EVENT_ERROR, Loader.EVENT_COMPLETE]) {
    loader.on(event, () => {
      throw event;
    });
  }
  await loader.load();
  unhook();
  expect(faults).toEqual(['error', 'complete']);
});

test('a task that throws still ends', async () => {
  const faults: unknown[] = [];
  await Loader.load([new LoadTask()], (error) => faults.push(error));
  expect(faults).toEqual([new Error('Load method not implemented')]);
});

test('a stopped run reports the end of each task, but not its own', async () => {
  const task = new ByHand('a');
  const loader = new Loader([task]);
  const log = logOf(loader);
  void loader.load();
  loader.stop();
  task.report(1, 2);
  await task.finish();
  // Progress is only reported with the end of the task: the mean of 1 out of 2 units and 1 out of 1 task.
  expect(log).toEqual(['start a', 'progress 0.75', 'finish a']);
});

test('a bundle task loads a folder or a file by its address, and nothing from a missing bundle', async () => {
  const window = new Prefab(() => stage.canvas);
  // The folder "winter" only begins with the name of the folder "win", and isn't loaded with it.
  bundles.setSource(memorySource({ ui: { 'win/a': window, 'win/b': { x: 1 }, 'winter/c': {} } }));
  const names = async (task: BundleLoadTask) => (await task.load()).map((asset: Asset) => asset.name);
  expect(await names(new BundleLoadTask('ui/win'))).toEqual(['a', 'b']);
  expect(await names(new BundleLoadTask({ get: () => 'ui/win' }, { assetType: JsonAsset }))).toEqual(['b']);
  expect(await names(new BundleLoadTask('ui/win/a', { asFile: true }))).toEqual(['a']);
  const lost = new BundleLoadTask('nowhere/x');
  const faults: unknown[] = [];
  await Loader.load([lost], (error) => faults.push(error));
  expect([faults.length, lost.completed, lost.total, lost.description]).toEqual([
    1,
    1,
    1,
    '[bundle] nowhere/x',
  ]);
});

test('a scene that can’t be loaded is reported as an error, but does not fail the run', async () => {
  const loader = new SceneLoader('nowhere', [new BundleLoadTask('nowhere')]);
  const log = logOf(loader);
  await loader.load();
  // One for the scene and one for the bundle.
  expect(log.filter((entry) => entry.startsWith('error'))).toHaveLength(2);
});
