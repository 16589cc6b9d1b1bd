import { Random } from '@quorvane/corebits';
import { expect, test } from 'vitest';
import { boardFrom, MemoryResources } from '../../../testing';
import {
  ReduceResourceByTriggerSystem,
  ReduceResourceSystem,
} from '../../reduce-resource-system/ReduceResourceSystem';
import { TapInputHandler, TapSystem } from '../../tap-system/TapSystem';
import { EmitSystem } from '../EmitSystem';
import { OnTapEmitProducer } from '../emit-producers/EmitProducer';
import { EmptyCellEmitTargetStrategy } from '../emit-target-strategies/EmitTargetStrategy';
import {
  type EmitValidator,
  ProbabilityEmitValidator,
  ResourceByTriggerEmitValidator,
  ResourceEmitValidator,
} from './EmitValidator';

const ENERGY = 1;
const energy = (amount: number) => ({ type: ENERGY, amount });

/** Always draws the same value. */
class Dice extends Random {
  draws = 0;

  constructor(private readonly _value: number) {
    super();
  }

  override getInteger(): number {
    this.draws++;
    return this._value;
  }
}

const entityWith = (components: object) =>
  boardFrom('tree', { entities: { tree: { components: { ...components } } } }).at(0, 0);

const allows = (validator: EmitValidator, components: object) =>
  validator.validateEmit(entityWith(components), 'emitOnTap').code === ResourceEmitValidator.VALIDATE_SUCCESS;

// A chance of 0 is the same as none: then every emission is allowed, without a draw.
test.each([
  [50, 50, true, 1],
  [50, 51, false, 1],
  [100, 99, true, 1],
  [0, 99, true, 0],
  [undefined, 99, true, 0],
])('a chance of %s percent allows an emission at a draw of %i: %s', (percent, draw, expected, draws) => {
  const random = new Dice(draw);
  const components = { probabilityEmit: { probabilities: { emitOnTap: percent, emitAuto: 1 } } };
  expect(allows(new ProbabilityEmitValidator({ random }), components)).toBe(expected);
  expect(random.draws).toBe(draws);
});

test('the exact amount of a resource is enough for an emission, one less is not', () => {
  const purse = new MemoryResources({ [ENERGY]: 3 });
  const outcomes = [3, 4].map((amount) => [
    allows(new ResourceEmitValidator(purse), { reduceResourceOnEmit: energy(amount) }),
    allows(new ResourceByTriggerEmitValidator(purse), {
      reduceResourceByTriggerOnEmit: { resources: [{ trigger: 'emitOnTap', resource: energy(amount) }] },
    }),
  ]);
  expect(outcomes).toEqual([
    [true, true],
    [false, false],
  ]);
});

const play = (text: string, purse: MemoryResources, trigger: string) =>
  boardFrom(text, {
    entities: {
      tree: {
        components: {
          tap: {},
          emitOnTap: { type: 'random', target: 'emptyCell', emitCount: 3, entities: { cup: {} } },
          reduceResourceByTriggerOnEmit: {
            resources: [
              { trigger, resource: energy(1) },
              // Only the first entry of a trigger counts.
              { trigger, resource: energy(9) },
            ],
          },
        },
      },
      cup: {},
    },
    handlers: () => [new TapInputHandler()],
    rules: ({ world, entitySystem }) => [
      new TapSystem(world),
      new EmitSystem(world, entitySystem, {
        producers: [new OnTapEmitProducer()],
        strategies: { emptyCell: new EmptyCellEmitTargetStrategy() },
        validators: [new ResourceByTriggerEmitValidator(purse)],
      }),
      new ReduceResourceByTriggerSystem(world, purse),
    ],
  });

test('each of several items at once is paid for, and what the player can’t pay for is refused', () => {
  const purse = new MemoryResources({ [ENERGY]: 2 });
  const board = play('tree . . .', purse, 'emitOnTap');
  board.tap(0, 0);
  expect([board.text, purse.get(ENERGY)]).toEqual(['tree cup cup .', 0]);
  expect(board.state(ReduceResourceSystem.STATE_REDUCE_RESOURCE)).toHaveLength(2);
  expect(board.state(EmitSystem.STATE_VALIDATE_ERROR)).toEqual([
    {
      code: ResourceEmitValidator.VALIDATE_ERROR_NO_RESOURCE,
      data: { resource: ENERGY, amount: 1 },
    },
  ]);
});

test('an emission by another trigger costs nothing', () => {
  const purse = new MemoryResources();
  const board = play('tree . . .', purse, 'emitAuto');
  board.tap(0, 0);
  expect([board.text, board.state(ReduceResourceSystem.STATE_REDUCE_RESOURCE)]).toEqual([
    'tree cup cup cup',
    null,
  ]);
});
