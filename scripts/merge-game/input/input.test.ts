import { Input, InputHandler, PipelineProcessSystem, TapSystem } from '@quorvane/tesselix/engine';
import { boardFrom } from '@quorvane/tesselix/engine/testing';
import { expect, test } from 'vitest';
import { CollectResourceInputHandler } from './CollectResourceInputHandler';
import { ExitGameInputHandler } from './ExitGameInputHandler';
import { SimpleGameActionSystem } from './SimpleGameActionSystem';

test('the panel’s button collects the selected item, or the one that it names', () => {
  const board = boardFrom('coin box', {
    entities: { coin: { components: { collectResourceOnTap: {} } } },
    handlers: () => [new CollectResourceInputHandler(), new InputHandler()],
  });
  const collect = (data = {}) => {
    board.input({ type: CollectResourceInputHandler.INPUT_TYPE, data });
    return board.state(TapSystem.STATE_TAP)?.entity.type;
  };
  board.touch(0, 0);
  expect(collect()).toBe('coin');
  board.touch(0, 1);
  expect(collect()).toBeUndefined();
  expect(collect({ grid: board.grid, cell: board.cell(0, 0) })).toBe('coin');
});

test('the input to leave sets the exit state, and still reaches other handlers', () => {
  const { world } = boardFrom('.');
  const handler = new ExitGameInputHandler();
  const leave = (type: string) => [
    handler.handle(new Input({ type }), null, world),
    world.hasState(ExitGameInputHandler.STATE_EXIT_GAME),
  ];
  expect([leave('raw'), leave('exitFromGame')]).toEqual([
    [false, false],
    [false, true],
  ]);
});

test('"start" is emitted in each pass of the rules, "end" once after the run', async () => {
  const heard: string[] = [];
  let passes = 3;
  const board = boardFrom('.', {
    rules: ({ world }) => {
      const actions = new SimpleGameActionSystem(world);
      for (const event of ['start', 'end']) actions.events.on(event, () => heard.push(event));
      const restless = Object.assign(new PipelineProcessSystem(), { process: () => --passes > 0 });
      return [actions, restless];
    },
  });
  board.run();
  await Promise.resolve();
  expect(heard).toEqual(['start', 'start', 'start', 'end']);
});
