import {
  HoldInputComponent,
  Input,
  InputHandler,
  PopUpMessageSystem,
  TapInputHandler,
  TapSystem,
} from '@quorvane/tesselix/engine';
import { boardFrom } from '@quorvane/tesselix/engine/testing';
import { expect, test } from 'vitest';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { ByConfigEntityFinder } from '../entities/ByConfigEntityFinder';
import { FindEntitySystem } from '../entities/FindEntitySystem';
import { openPlayer } from '../player.fixture';
import { createPopUpProducers } from './popUpMessages';

test('a tap on a closed cell shows a message, a tap on an open one does not', () => {
  const board = boardFrom('lid cup', {
    entities: { lid: { components: { removeOnMergeNeighbor: {} } }, cup: { components: {} } },
    rules: ({ world }) => [new PopUpMessageSystem(world, createPopUpProducers())],
  });
  const said = () => (board.state(PopUpMessageSystem.STATE_SHOW_MESSAGE) ?? []).map(({ message }) => message);
  board.touch(0, 0);
  expect(said()).toEqual(['pop-up-closed']);
  board.touch(0, 1);
  expect(said()).toEqual([]);
});

test('the first touch on a generator asks a player below level 8 for a second one', async () => {
  const { userStorage } = await openPlayer();
  const generator = { components: { tap: {}, emitOnTap: {} } };
  const board = boardFrom('box cup', {
    entities: { box: generator, cup: { components: {} } },
    handlers: () => [new TapInputHandler({ strict: false, handleInput: false }), new InputHandler()],
    rules: ({ world }) => [new TapSystem(world), new PopUpMessageSystem(world, createPopUpProducers())],
  });
  const said = () => (board.state(PopUpMessageSystem.STATE_SHOW_MESSAGE) ?? []).map(({ message }) => message);
  const touched = [0, 0, 1, 0].map((col) => {
    board.touch(0, col);
    return said().join();
  });
  expect(touched).toEqual(['pop-up-tap-again', '', '', 'pop-up-tap-again']);
  board.touch(0, 1);
  board.world.addComponent(HoldInputComponent.KEY, new HoldInputComponent(new Input()));
  board.touch(0, 0);
  expect(said()).toEqual([]);
  board.world.removeComponent(HoldInputComponent.KEY);
  userStorage.setResource(resourcesEnum.experienceLevel, 8);
  board.touch(0, 1);
  board.touch(0, 0);
  expect(said()).toEqual([]);
});

test('a search for something that the board doesn’t have is answered in words', () => {
  const board = boardFrom('cup', {
    rules: ({ world }) => [
      new FindEntitySystem(world, new ByConfigEntityFinder()),
      new PopUpMessageSystem(world, createPopUpProducers()),
    ],
  });
  const find = (type: string) => {
    board.input(new Input({ type: 'find', data: { entityFinderQuery: { type } } }));
    return board.state(PopUpMessageSystem.STATE_SHOW_MESSAGE)?.map(({ message }) => message);
  };
  expect(find('cup')).toBeUndefined();
  expect(find('oven')).toEqual(['pop-up-none-found']);
});
