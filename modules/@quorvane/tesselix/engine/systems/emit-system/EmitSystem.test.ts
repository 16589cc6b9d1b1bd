import { expect, test } from 'vitest';
import type { EntityConfig } from '../../entities/EntityFactory';
import type { ValidationResult } from '../../models/records';
import { boardFrom } from '../../testing';
import { TapInputHandler, TapSystem } from '../tap-system/TapSystem';
import { EmitOnTapComponent } from './EmitComponent';
import { EmitSystem } from './EmitSystem';
import { OnTapEmitProducer } from './emit-producers/EmitProducer';
import {
  EmptyCellEmitTargetStrategy,
  NeighborEmptyCellEmitTargetStrategy,
} from './emit-target-strategies/EmitTargetStrategy';
import { EmitValidator } from './emit-validators/EmitValidator';

const generator = (emitOnTap: object, others: object = {}): EntityConfig => ({
  components: {
    tap: {},
    emitOnTap: { type: 'random', target: 'emptyCell', entities: { cup: {} }, ...emitOnTap },
    ...others,
  },
});

class Refusal extends EmitValidator {
  constructor(private readonly _result: ValidationResult) {
    super();
  }

  override validateEmit(): ValidationResult {
    return this._result;
  }
}

const play = (text: string, emitter: EntityConfig, validators: EmitValidator[] = []) =>
  boardFrom(text, {
    entities: { tree: emitter, cup: {} },
    handlers: () => [new TapInputHandler()],
    rules: ({ world, entitySystem }) => [
      new TapSystem(world),
      new EmitSystem(world, entitySystem, {
        producers: [new OnTapEmitProducer()],
        strategies: {
          emptyCell: new EmptyCellEmitTargetStrategy(),
          neighborEmptyCell: new NeighborEmptyCellEmitTargetStrategy(),
        },
        validators,
        limits: ['removeOnEmit', 'lockOnEmit'],
      }),
    ],
  });

const {
  VALIDATE_ERROR_NO_TARGET_CELL: NO_CELL,
  VALIDATE_ERROR_NO_ENTITY: NO_ENTITY,
  VALIDATE_ERROR_MAX_EMIT_COUNT: MAX_COUNT,
} = EmitSystem;

test.each<[string, string, EntityConfig, string, symbol[]]>([
  ['the nearest free cell takes the new item', 'tree # . / # # .', generator({}), 'tree # cup / # # .', []],
  ['one tap can emit several items', '. tree . .', generator({ emitCount: 2 }), 'cup tree cup .', []],
  ['a nearly full board takes what fits', '. tree .', generator({ emitCount: 3 }), 'cup tree cup', [NO_CELL]],
  [
    'a generator for neighbouring cells skips holes and cells further away',
    'tree # .',
    generator({ target: 'neighborEmptyCell' }),
    'tree # .',
    [NO_CELL],
  ],
  [
    'a stock that runs out ends the emissions',
    'tree . .',
    generator({ emitCount: 3, entities: { cup: { amount: 1 } } }),
    'tree cup .',
    [NO_ENTITY],
  ],
  [
    'a limit can be reached in the middle of a tap',
    'tree . .',
    generator({ emitCount: 3 }, { lockOnEmit: { maxEmitCount: 2, currentEmitCount: 1 } }),
    'tree cup .',
    [MAX_COUNT],
  ],
])('%s', (_name, before, emitter, after, refusals) => {
  const board = play(before, emitter);
  const col = board.text.split(' ').indexOf('tree');
  board.tap(0, col);
  expect(board.text).toBe(after);
  expect((board.state(EmitSystem.STATE_VALIDATE_ERROR) ?? []).map(({ code }) => code)).toEqual(refusals);
});

test('an emission records its trigger, its generator, the new item and both cells', () => {
  const board = play('tree .', generator({}));
  board.tap(0, 0);
  expect(board.state(EmitSystem.STATE_EMIT)).toEqual([
    {
      grid: board.grid,
      trigger: 'emitOnTap',
      emitterCell: board.cell(0, 0),
      emitterEntity: board.at(0, 0),
      prevEntity: null,
      newEntity: board.at(0, 1),
      targetCell: board.cell(0, 1),
    },
  ]);
});

test('the first validator that refuses is the only one reported, and nothing is emitted or counted', () => {
  const refusals = ['tired', 'poor'].map((code) => ({ code, data: {} }));
  const limits = { lockOnEmit: { maxEmitCount: 5 } };
  const board = play(
    'tree .',
    generator({}, limits),
    refusals.map((each) => new Refusal(each)),
  );
  board.tap(0, 0);
  expect(board.text).toBe('tree .');
  expect(board.state(EmitSystem.STATE_VALIDATE_ERROR)).toEqual([refusals[0]]);
  // Lists every generator that was triggered, even if it emitted nothing.
  expect(board.state(EmitSystem.STATE_PROCESS_EMIT_DATA)).toHaveLength(1);
  expect(board.at(0, 0).components.lockOnEmit).toMatchObject({ currentEmitCount: 0 });
});

test('a generator that a lock has switched off emits nothing and reports no refusal', () => {
  const board = play('tree .', generator({}));
  board.at(0, 0).components.emitOnTap.enable = false;
  board.tap(0, 0);
  expect([board.text, board.state(EmitSystem.STATE_VALIDATE_ERROR)]).toEqual(['tree .', null]);
});

test.each([
  [{ target: 'moon' }, 'Not found EmitTargetStrategy: moon'],
  [{ type: 'magic' }, 'Not found EmitStrategy: magic'],
])('an unknown name is an error: %o', (emitOnTap, message) => {
  expect(() => play('tree .', generator(emitOnTap)).tap(0, 0)).toThrow(message);
});

const amounts = (component: EmitOnTapComponent) =>
  Object.entries(component.entities).map(([type, { amount }]) => `${type} ${amount}`);

test('a generator has the items of its configuration, and a save can only lower a limited amount', () => {
  const entities = { cup: { amount: 2 }, pot: { amount: 0 }, jug: {}, vase: { amount: 3 } };
  const state = { cup: { amount: 1 }, pot: { amount: 4 }, jug: { amount: 2 }, gone: { amount: 9 }, vase: {} };
  const component = new EmitOnTapComponent({ entities, state });
  expect(amounts(component)).toEqual(['cup 1', 'pot 0', 'jug Infinity', 'vase 3']);
  expect(Object.keys(component.serialize()?.state ?? {})).toEqual(['cup', 'pot', 'vase']);
  expect(new EmitOnTapComponent({ entities: { jug: {} } }).serialize()).toBeNull();
});

test('an emission table set during play is saved whole and restored unchanged', () => {
  const component = new EmitOnTapComponent({ type: 'random', target: 'emptyCell', entities: { cup: {} } });
  component.setEntityProbabilities({ pot: { amount: 2, probability: 5 }, jug: { options: { id: 'x' } } });
  component.setPersistentState(true);
  const saved = JSON.parse(JSON.stringify(component.serialize()));
  // A loaded component gets its configuration, merged with what was saved.
  const loaded = new EmitOnTapComponent({ ...saved, entities: { cup: {}, ...saved.entities } });
  expect(loaded.entities).toEqual(component.entities);
  expect(amounts(loaded)).toEqual(['pot 2', 'jug Infinity']);
  expect(loaded).toMatchObject({ type: 'random', target: 'emptyCell', hasEntities: true });
});
