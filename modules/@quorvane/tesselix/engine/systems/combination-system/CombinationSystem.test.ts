import { expect, test } from 'vitest';
import { Component } from '../../components/Component';
import type { Combinable } from '../../retrievers/GroupRetriever';
import { RetrieverFactory } from '../../retrievers/RetrieverFactory';
import { boardFrom, type TestBoard } from '../../testing';
import { PipelineProcessSystem } from '../pipeline-system/PipelineSystem';
import { CombinationSystem } from './CombinationSystem';

class Combining extends Component implements Combinable {
  readonly compareType = 'byType';
  visited = true;
  combinationIndex = -1;
}

const gem = { components: { combination: {} } };

/** Takes combinations away and lets the row above drop into the gap. */
class Gravity extends PipelineProcessSystem {
  readonly combos: number[] = [];
  readonly found: string[] = [];

  constructor(private readonly _board: TestBoard) {
    super();
  }

  override process() {
    const state = this._board.world.getState(CombinationSystem.STATE)?.data;
    if (!state) return false;
    this.combos.push(state.comboIndex);
    for (const { type, chunk } of state.combinations) {
      this.found.push(`${type} of ${chunk[0].entity.type}`);
      for (const { cell } of chunk) cell.setEntity(null);
    }
    for (const cell of this._board.grid.cells[0]) {
      const below = this._board.cell(1, cell.col);
      if (below.isFill) continue;
      below.setEntity(cell.getEntity());
      cell.setEntity(null);
    }
    return false;
  }
}

test('a cascade counts its combinations, and each run starts counting from 1 again', () => {
  const rules: PipelineProcessSystem[] = [];
  const board = boardFrom('. . . r r . . / r r b b b r r', {
    components: { combination: Combining },
    entities: { r: gem, b: gem },
    rules: (self) => {
      const retrieverFactory = new RetrieverFactory();
      const patterns = [{ type: 'line', data: [[1, 1, 1]] }];
      rules.push(new CombinationSystem(self.world, { retrieverFactory, patterns }), new Gravity(self));
      return rules;
    },
  });
  const [combinations, gravity] = rules as [CombinationSystem, Gravity];
  expect(combinations.hasCombinations()).toBe(true);
  board.run();
  expect([gravity.found, gravity.combos]).toEqual([
    ['line of b', 'line of r'],
    [1, 2],
  ]);
  expect([board.text, combinations.hasCombinations()]).toEqual(['. . . . . . . / r r . . . . .', false]);
  board.cell(1, 2).setEntity(board.entitySystem.createEntity('r'));
  board.run();
  expect(gravity.combos).toEqual([1, 2, 1]);
});
