import { expect, test } from 'vitest';
import type { World } from '../../entities/World';
import type { StateKey } from '../../keys';
import { boardFrom, type TestBoard } from '../../testing';
import { EmitSystem } from '../emit-system/EmitSystem';
import { EntityPoolSystem } from '../entity-pool-system/EntityPoolSystem';
import { LockSystem } from '../lock-system/LockSystem';
import { TapInputHandler, TapSystem } from '../tap-system/TapSystem';
import {
  PopEntityPopUpMessageProducer,
  PopUpMessageSystem,
  StatePopUpMessageProducer,
  TapLockPopUpMessageProducer,
  ValidateErrorPopUpMessageProducer,
} from './PopUpMessageSystem';

const NO_SLOT: StateKey = Symbol('no slot');

const rules = ({ world }: { world: World }) => [
  new TapSystem(world),
  new PopUpMessageSystem(world, [
    new PopEntityPopUpMessageProducer('full', 'storage'),
    new StatePopUpMessageProducer(NO_SLOT, 'full', 'inventory'),
    new ValidateErrorPopUpMessageProducer('full', 'field'),
    new TapLockPopUpMessageProducer([
      {
        lockType: 'charge',
        message: 'charging',
        popUpMessageType: 'field',
        ignoreStates: [LockSystem.STATE_LOCK],
      },
    ]),
  ]),
];

const tappable = (lock?: object) => ({ components: { tap: {}, ...(lock && { lock }) } });

const play = () =>
  boardFrom('spent webbed cup', {
    entities: { spent: tappable({ type: 'charge' }), webbed: tappable({ type: 'web' }), cup: tappable() },
    handlers: () => [new TapInputHandler()],
    rules,
  });

/** Returns the place and text of each message, and the column of the entity that it is about. */
const messages = (board: TestBoard) =>
  (board.state(PopUpMessageSystem.STATE_SHOW_MESSAGE) ?? []).map(({ type, message, data }) => {
    const col = [0, 1, 2].find((each) => board.at(0, each) === data?.entity);
    return [type, message, col].join(' ').trim();
  });

const { VALIDATE_ERROR_NO_TARGET_CELL: NO_CELL, VALIDATE_ERROR_NO_ENTITY: NO_ENTITY } = EmitSystem;

test.each<[string, (board: TestBoard) => void, string[]]>([
  ['there is no message when nothing happened', () => {}, []],
  [
    'a message tells that the board has no room for an entity from the pool',
    ({ world }) => world.setState(EntityPoolSystem.STATE_POP_ENTITY, {}),
    ['storage full'],
  ],
  [
    'there is no message when the entity from the pool found room',
    (board) => board.world.setState(EntityPoolSystem.STATE_POP_ENTITY, { cell: board.cell(0, 0) }),
    [],
  ],
  ['a state can have a message', ({ world }) => world.setState(NO_SLOT), ['inventory full']],
])('%s', (_name, happen, expected) => {
  const board = play();
  happen(board);
  board.run();
  expect(messages(board)).toEqual(expected);
});

test('the message is about the first generator that found no room after a tap', () => {
  const board = play();
  const refuse = (code: symbol, trigger: string, col: number) =>
    board.world.pushState(EmitSystem.STATE_VALIDATE_ERROR, {
      code,
      trigger,
      emitterEntity: board.at(0, col),
    });
  refuse(NO_CELL, 'emitAuto', 0);
  refuse(NO_ENTITY, 'emitOnTap', 0);
  board.run();
  expect(messages(board)).toEqual([]);
  refuse(NO_CELL, 'emitAuto', 0);
  refuse(NO_CELL, 'emitOnTap', 2);
  refuse(NO_CELL, 'emitOnTap', 1);
  board.run();
  expect(messages(board)).toEqual(['field full 2']);
});

test('a tap on a spent generator shows a message, but the tap that spent it does not', () => {
  const board = play();
  // Webs have no message.
  board.tap(0, 1);
  expect(messages(board)).toEqual([]);
  board.touch(0, 0);
  board.world.pushState(LockSystem.STATE_LOCK, {
    grid: board.grid,
    cell: board.cell(0, 0),
    entity: board.at(0, 0),
  });
  board.touch(0, 0);
  expect(messages(board)).toEqual([]);
  board.tap(0, 0);
  expect(messages(board)).toEqual(['field charging 0']);
});
