import { expect, test } from 'vitest';
import { Component } from '../components/Component';
import { LAYER_FLOOR } from '../entities/Entity';
import { boardFrom } from '../testing';
import { CellComparer } from './CellComparer';

class Group extends Component {
  readonly id: number;

  constructor({ id }: { id: number }) {
    super();
    this.id = id;
  }
}

const group = (id: number) => ({ components: { group: { id } } });

test.each([
  ['byType', 'cup cup', true],
  ['byType', 'cup box', false],
  // Only the default layer is compared.
  ['byType', 'rug rug', false],
  ['byGroup', 'red crimson', true],
  ['byGroup', 'red none', false],
  // The id 0 means no group.
  ['byGroup', 'none none', false],
  ['isTrue', '. box', true],
])('%s of "%s" is %s', (name, text, expected) => {
  const entities = { rug: { layer: LAYER_FLOOR }, red: group(1), crimson: group(1), none: group(0) };
  const board = boardFrom(text, { entities, components: { group: Group } });
  expect(CellComparer.compare(name, board.cell(0, 0), board.cell(0, 1))).toBe(expected);
});

test('`byType` is false for an entity and itself', () => {
  const cup = boardFrom('cup').cell(0, 0);
  expect(CellComparer.byType(cup, cup)).toBe(false);
});
