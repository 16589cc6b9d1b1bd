import { expect, test } from 'vitest';
import { boardFrom, MemoryResources } from '../../testing';
import { EmitSystem } from '../emit-system/EmitSystem';
import { OnTapEmitProducer } from '../emit-system/emit-producers/EmitProducer';
import { EmptyCellEmitTargetStrategy } from '../emit-system/emit-target-strategies/EmitTargetStrategy';
import { OnAccumulateReduceResourceSystem } from '../reduce-resource-system/ReduceResourceSystem';
import { TapInputHandler, TapSystem } from '../tap-system/TapSystem';
import { AccumulateComponent } from './AccumulateComponent';
import { AccumulateSystem } from './AccumulateSystem';
import {
  OnTapAccumulateProducer,
  ResetAccumulateOnEmitProducer,
} from './accumulate-producers/AccumulateProducer';
import {
  AccumulateEmitValidator,
  ResourceAccumulateValidator,
} from './accumulate-validators/AccumulateValidator';

const WATER = 7;

/** A well that gives a cup after a number of taps, each of which costs one water. */
const play = (water: number, { perTap = 1, maxValue = 3 } = {}) => {
  const purse = new MemoryResources({ [WATER]: water });
  const board = boardFrom('well . . .', {
    entities: {
      well: {
        components: {
          tap: {},
          emitOnTap: { type: 'random', target: 'emptyCell', entities: { cup: {} } },
          accumulate: { maxValue },
          accumulateOnTap: perTap,
          resetAccumulateOnEmit: {},
          reduceResourceOnAccumulate: { type: WATER, amount: 1 },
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
        validators: [new AccumulateEmitValidator()],
      }),
      new AccumulateSystem(
        world,
        [new OnTapAccumulateProducer(), new ResetAccumulateOnEmitProducer()],
        [new ResourceAccumulateValidator(purse)],
      ),
      new OnAccumulateReduceResourceSystem(world, purse),
    ],
  });
  /** Taps the well, then returns the accumulator's value, the water left and the number of cups. */
  const tap = () => {
    board.tap(0, 0);
    const cups = board.text.split(' ').filter((word) => word === 'cup').length;
    return [board.at(0, 0).getComponent(AccumulateComponent.KEY)?.currentValue, purse.get(WATER), cups];
  };
  return { board, tap };
};

test('a well is filled tap by tap, gives a cup for the next one, and is empty again', () => {
  const { tap } = play(9);
  expect([tap(), tap(), tap(), tap(), tap()]).toEqual([
    [1, 8, 0],
    [2, 7, 0],
    [3, 6, 0],
    [0, 6, 1],
    [1, 5, 1],
  ]);
});

test('a well filled with the last water gives its cup, and the next tap is refused', () => {
  const { board, tap } = play(3);
  expect([tap(), tap(), tap(), tap(), tap()].at(-1)).toEqual([0, 0, 1]);
  expect(board.state(AccumulateSystem.STATE_VALIDATE_ERROR)).toEqual([
    { code: ResourceAccumulateValidator.VALIDATE_ERROR_NO_RESOURCE, data: { resource: WATER, amount: 1 } },
  ]);
  expect(board.state(EmitSystem.STATE_VALIDATE_ERROR)).toEqual([
    {
      code: AccumulateEmitValidator.VALIDATE_ERROR_ACCUMULATOR_NOT_MAX,
      data: { currentValue: 0, maxValue: 3 },
    },
  ]);
});

test('a tap may overfill the well, and one that adds nothing costs nothing', () => {
  const generous = play(9, { perTap: 2 });
  expect([generous.tap(), generous.tap(), generous.tap()]).toEqual([
    [2, 8, 0],
    [4, 7, 0],
    [0, 7, 1],
  ]);
  expect(play(9, { perTap: 0 }).tap()).toEqual([0, 9, 0]);
});
