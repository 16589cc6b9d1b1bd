import { expect, test, vi } from 'vitest';
import type { Entity } from '../../entities/Entity';
import type { StateKey } from '../../keys';
import { boardFrom } from '../../testing';
import { DestroySystem } from '../entity-system/EntitySystem';
import { LockComponent } from '../lock-system/LockSystem';
import { MergeSystem, SimpleMergeStrategy } from '../merge-system/MergeSystem';
import { InventoryAdapter, MergeInventoryStrategy, type StoredItem } from './InventoryStrategy';
import { InventoryInputHandler, InventorySystem } from './InventorySystem';

/** Keeps what is needed to create an item again, as the game's inventory does. There, slots count from 1. */
class Shelf extends InventoryAdapter {
  readonly slots: (string | null)[];
  isClosed = false;
  private readonly _items: Record<string, StoredItem> = {};

  constructor(...types: string[]) {
    super();
    this.slots = types.map((type) => {
      const id = `stored-${type}`;
      this._items[id] = { type, options: { id, components: { lock: { type: 'kept' } } } };
      return id;
    });
  }

  get types() {
    return this.slots.map((id) => (id ? this._items[id].type : '.')).join(' ');
  }

  override addItem(entity: Entity, { slotIndex }: { slotIndex?: number | null }) {
    const slot = slotIndex ?? this.slots.indexOf(null);
    if (this.isClosed || this.slots[slot] !== null) return false;
    this.slots[slot] = entity.id!;
    this._items[entity.id!] ??= { type: entity.type, options: { id: entity.id } };
    return true;
  }

  override keepItem({ id }: Entity) {
    this.slots.push(id!);
  }

  override getItem(entityId: string) {
    const slot = this.slots.indexOf(entityId);
    if (slot < 0) return { type: '' };
    this.slots[slot] = null;
    return this._items[entityId];
  }
}

const OUTCOMES: [string, StateKey][] = [
  ['ADD', InventorySystem.STATE_ADD_ITEM],
  ['NO_ADD', InventorySystem.STATE_NO_ADD_ITEM],
  ['INVALID', InventorySystem.STATE_INVALID_ITEM],
  ['GET', InventorySystem.STATE_GET_ITEM],
  ['NO_GET', InventorySystem.STATE_NO_GET_ITEM],
];

const play = (text: string, shelf: Shelf) => {
  const board = boardFrom(text, {
    entities: {
      cup: { components: { inventoryItem: {}, merge: { entityType: 'saucer' } } },
      saucer: { components: { inventoryItem: {} } },
      pot: { components: { inventoryItem: {} } },
      // No type is called "lost", so this merge fails.
      plate: { components: { merge: { entityType: 'lost' } } },
      box: {},
    },
    handlers: () => [new InventoryInputHandler()],
    rules: ({ world, entitySystem }) => {
      const mergeSystem = new MergeSystem(world, entitySystem, new SimpleMergeStrategy());
      const strategy = new MergeInventoryStrategy(world, mergeSystem);
      return [new InventorySystem(world, entitySystem, shelf, strategy), mergeSystem];
    },
  });
  return {
    board,
    add: (col: number, slotIndex?: number) => {
      const data = { grid: board.grid, cell: board.cell(0, col), entity: board.at(0, col), slotIndex };
      board.input({ type: InventoryInputHandler.INPUT_TYPE_ADD_ITEM, data });
    },
    get: (type: string, col?: number, slotIndex = 0) => {
      const targetCell = col === undefined ? undefined : board.cell(0, col);
      const data = { entityId: `stored-${type}`, grid: 'tiles' as never, targetCell, slotIndex };
      board.input({ type: InventoryInputHandler.INPUT_TYPE_GET_ITEM, data });
    },
    written: () => OUTCOMES.filter(([, key]) => board.state(key) !== null).map(([name]) => name),
  };
};

test('an item goes to the inventory and comes back as the same one, with its components', () => {
  const shelf = new Shelf('pot');
  shelf.slots.push(null);
  const { board, add, get } = play('cup', shelf);
  const { id } = board.at(0, 0);
  add(0);
  expect([board.text, shelf.types]).toEqual(['.', 'pot cup']);
  expect(board.state(DestroySystem.STATE_DESTROY)).toHaveLength(1);
  expect(board.passes).toBe(2);
  board.input({
    type: InventoryInputHandler.INPUT_TYPE_GET_ITEM,
    data: { entityId: id, grid: 'tiles' as never },
  });
  expect([board.at(0, 0).id, shelf.types]).toEqual([id, 'pot .']);
  add(0);
  get('pot');
  expect(board.at(0, 0).getComponent(LockComponent.KEY)?.type).toBe('kept');
});

test('only what may be stored leaves the board, and only while there is room', () => {
  const shelf = new Shelf('pot');
  const { board, add, written } = play('cup box cup', shelf);
  board.at(0, 2).components.inventoryItem.enable = false;
  const outcomes = [0, 1, 2].map((col) => {
    add(col);
    // After a single pass, as nothing has changed.
    return [...written(), board.passes];
  });
  expect(outcomes).toEqual([
    ['NO_ADD', 1],
    ['INVALID', 1],
    ['INVALID', 1],
  ]);
  expect([board.text, shelf.types]).toEqual(['cup box cup', 'pot']);
});

test('an item replaced on the board during its drag is not stored, and its replacement stays', () => {
  const shelf = new Shelf();
  shelf.slots.push(null);
  const { board, written } = play('cup', shelf);
  const entity = board.at(0, 0);
  board.cell(0, 0).setEntity(board.entitySystem.createEntity('box'));
  const data = { grid: board.grid, cell: board.cell(0, 0), entity };
  board.input({ type: InventoryInputHandler.INPUT_TYPE_ADD_ITEM, data });
  expect([board.text, shelf.types, written()]).toEqual(['box', '.', ['INVALID']]);
});

test.each<[string, string, string, number | undefined, string, string, string[]]>([
  ['it goes into any free cell', 'box .', 'cup', undefined, 'box cup', '.', ['GET']],
  ['it goes into the chosen cell', '. . .', 'cup', 1, '. cup .', '.', ['GET']],
  ['it merges with one of its type', 'cup .', 'cup', 0, 'saucer .', '.', ['GET']],
  ['it changes places with a storable item', 'pot .', 'cup', 0, 'cup .', 'pot', ['ADD', 'GET']],
  ['it goes back if the other entity is not storable', 'box .', 'cup', 0, 'box .', 'cup', []],
  ['nothing happens if it is not there', '. .', 'pot', 0, '. .', 'cup', ['NO_GET']],
])('taking an item out of the inventory: %s', (_name, before, type, col, after, stored, expected) => {
  const shelf = new Shelf('cup');
  const { board, get, written } = play(before, shelf);
  get(type, col);
  expect([board.text, shelf.types, written()]).toEqual([after, stored, expected]);
});

test('nothing leaves the inventory while the board is full', () => {
  const shelf = new Shelf('cup');
  const { board, get } = play('box #', shelf);
  get('cup');
  expect(board.state(InventorySystem.STATE_NO_EMPTY_CELL)).toEqual({ entityId: 'stored-cup' });
  expect(shelf.types).toBe('cup');
});

test('an item taken from the inventory is not lost when the exchange is refused', () => {
  for (const [occupant, refusal] of [
    ['pot', 'NO_ADD'],
    ['box', 'INVALID'],
  ]) {
    const shelf = new Shelf('cup');
    const { board, get, written } = play(`${occupant} .`, shelf);
    shelf.isClosed = true;
    get('cup', 0);
    expect([board.text, written()]).toEqual([`${occupant} cup`, [refusal, 'GET']]);

    // The same on a full board, after the cup has been put back into the inventory.
    const full = play(occupant, shelf);
    shelf.slots.push('stored-cup');
    full.get('cup', 0);
    // The dots are the slots that the cup has left; `keepItem` has added a third one.
    expect([full.board.text, shelf.types, full.written()]).toEqual([occupant, '. . cup', [refusal]]);
  }
});

test('a failed merge keeps both the item from the inventory and the one on the board', () => {
  const { board, get } = play('plate .', new Shelf('plate'));
  expect(() => get('plate', 0)).toThrow("Can't create Entity by type: lost");
  expect(board.text).toBe('plate plate');
});

test('an item of an unknown type stays in the inventory', () => {
  const shelf = new Shelf('relic');
  const { board, get, written } = play('.', shelf);
  const logged = vi.spyOn(console, 'error').mockImplementation(() => {});
  get('relic');
  expect([board.text, shelf.types, written()]).toEqual(['.', 'relic', ['NO_GET']]);
  expect(logged).toHaveBeenCalledOnce();
  logged.mockRestore();
});
