import { expect, test } from 'vitest';
import { boardFrom, MemoryResources } from '../../testing';
import { TapInputHandler, TapSystem } from '../tap-system/TapSystem';
import { OnTapCollectMultipleResourcesSystem } from './CollectMultipleResourcesSystem';

test('a tap collects all resources of a pile, and an item that is not collected by taps stays', () => {
  const purse = new MemoryResources();
  const resources = { money: { type: 1, amount: 5 }, point: { type: 9, amount: 1 } };
  const board = boardFrom('pile relic', {
    entities: {
      pile: { components: { tap: {}, collectResourceOnTap: {}, multipleResources: { resources } } },
      relic: { components: { tap: {}, multipleResources: { resources } } },
    },
    handlers: () => [new TapInputHandler()],
    rules: ({ world }) => [new TapSystem(world), new OnTapCollectMultipleResourcesSystem(world, purse)],
  });
  board.tap(0, 1);
  board.tap(0, 0);
  expect([board.text, purse.amounts]).toEqual(['. relic', { 1: 5, 9: 1 }]);
});
