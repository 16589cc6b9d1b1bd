import { expect, test, vi } from 'vitest';
import { StateComponent } from '../../components/StateComponent';
import { World } from '../../entities/World';
import { CleanStateSystem } from '../entity-system/EntitySystem';
import { PipelineProcessSystem, PipelineSystem } from './PipelineSystem';

const worldWithStates = () => {
  const world = new World();
  world.addComponent(StateComponent.KEY, new StateComponent());
  return world;
};

class Member extends PipelineProcessSystem {
  constructor(
    private readonly _name: string,
    private readonly _log: string[],
    private readonly _act: () => boolean = () => false,
  ) {
    super();
  }

  override preProcess() {
    this._log.push(`pre ${this._name}`);
  }

  override process() {
    this._log.push(this._name);
    return this._act();
  }

  override postProcess(changed: boolean) {
    this._log.push(`post ${this._name} ${changed}`);
  }
}

test('passes repeat while a member reports a change, and every member runs in each of them', () => {
  const world = worldWithStates();
  const log: string[] = [];
  const once = new Member('once', log, () => world.getState(PipelineSystem.STATE)?.data.loopIndex === 0);
  const calm = new Member('calm', log);
  const pipeline = new PipelineSystem({ pipeline: [once, calm, once], world });
  expect(pipeline.process()).toBe(true);
  expect(log.filter((line) => !/^(pre|post)/.test(line))).toEqual([
    'once',
    'calm',
    'once',
    'once',
    'calm',
    'once',
  ]);
  expect(log.slice(0, 3)).toEqual(['pre once', 'pre calm', 'pre once']);
  expect(log.slice(-3)).toEqual(['post once true', 'post calm true', 'post once true']);
  pipeline.pipeline = [calm];
  expect(pipeline.process()).toBe(false);
});

test('a state is seen by the members after its writer, for one pass', () => {
  const world = worldWithStates();
  const seen: (number | null)[] = [];
  // `push` returns the new length, so the reader never reports a change.
  const reader = new Member('reader', [], () => seen.push(world.getState<number>('note')?.data ?? null) < 0);
  const writer = new Member('writer', [], () => {
    const isFirstPass = world.getState(PipelineSystem.STATE)?.data.loopIndex === 0;
    if (isFirstPass) world.setState('note', 7);
    return isFirstPass;
  });
  new PipelineSystem({ pipeline: [reader, writer, reader, new CleanStateSystem(world)], world }).process();
  expect(seen).toEqual([null, 7, null, null]);
  expect(world.hasState('note')).toBe(false);
});

test('rules that never come to rest are stopped and named', () => {
  const error = vi.spyOn(console, 'error').mockImplementation(() => {});
  const post = vi.fn();
  const restless = Object.assign(new Member('restless', [], () => true), { postProcess: post });
  expect(new PipelineSystem({ pipeline: [restless] }).process()).toBe(true);
  expect(post).toHaveBeenCalledOnce();
  expect(error).toHaveBeenCalledWith(expect.stringContaining('Member'));
  error.mockRestore();
});

test('a pipeline without a list fails', () => {
  const pipeline = new PipelineSystem();
  Object.assign(pipeline, { pipeline: undefined });
  expect(() => pipeline.process()).toThrow('Pipeline not defined');
});

test('a request that made a rule fail is gone in the next run', () => {
  const world = worldWithStates();
  const picky = new Member('picky', [], () => {
    if (world.hasState('bad request')) throw new Error('no such item');
    return false;
  });
  const pipeline = new PipelineSystem({ pipeline: [picky], world });
  world.setState('bad request', null);
  expect(() => pipeline.process()).toThrow('no such item');
  expect(pipeline.process()).toBe(false);
});
