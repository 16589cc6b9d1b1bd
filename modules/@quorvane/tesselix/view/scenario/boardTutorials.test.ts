import { EntityScenarioProducer, GridTargetResolver, InputTargetResolver } from '@quorvane/playrig';
import { Node } from '@quorvane/stage';
import { beforeEach, describe, expect, it } from 'vitest';
import { ComponentFactory, ComponentKeys, type Entity, EntityFinder, RenderComponent } from '../../engine';
import { boardFrom, type TestBoard } from '../../engine/testing';
import { engineComponentClasses } from '../../engine/testing/componentClasses';

let board: TestBoard;
let factory: ComponentFactory;

const draw = (entity: Entity, name: string): void => {
  const render = new RenderComponent<Node>();
  render.node = new Node(name);
  entity.addComponent(ComponentKeys.render, render);
};

beforeEach(() => {
  const cup = { components: { drag: {}, timer: { duration: 1000 } } };
  board = boardFrom('cup . web+cup / # jug cup', {
    entities: { cup, web: { layer: 6 } },
  });
  factory = new ComponentFactory(engineComponentClasses(), {}, board.clock);
  for (const cell of board.grid.cells.flat()) {
    draw(cell, `${cell.row},${cell.col}`);
    for (const entity of cell.entities) draw(entity, `${entity.type} ${cell.row},${cell.col}`);
  }
});

describe('targets on a board', () => {
  const emptyCell = { row: 0, col: 1 };
  // The board has no row 5.
  const cells = [{ row: 5, col: 0 }, { row: 0, col: 2 }, emptyCell];
  const jug = { type: 'jug' };

  it.each([
    [{ cells }, ['0,2', 'cup 0,2', 'web 0,2', '0,1']],
    [{ cells, only: 'cell' }, ['0,2', '0,1']],
    [{ cells: [emptyCell], only: 'entities' }, []],
    [{ entity: jug, cells: [emptyCell] }, ['0,1', '1,1', 'jug 1,1']],
    [{ entity: { type: 'cup' }, only: 'entities' }, ['cup 0,0', 'cup 0,2', 'cup 1,2']],
    // `index` counts the nodes; the first one is the cell's.
    [{ entity: { type: 'cup' }, index: 1 }, ['cup 0,0']],
    [{ entity: jug, index: 9 }, []],
    [{ entity: jug, grid: 'storage' }, []],
  ])('are the nodes described by %j', (target, names) => {
    const resolver = new GridTargetResolver(board.world, new EntityFinder());
    const nodes = resolver.resolveTarget({ type: 'grid', grid: 'tiles', ...target });
    expect(nodes.map(({ name }) => name)).toEqual(names);
  });

  it('include the cell of the latest touch, unless the board is locked', () => {
    const resolver = new InputTargetResolver(board.world);
    const names = (only?: string) => resolver.resolveTarget({ type: 'input', only }).map(({ name }) => name);
    expect(names()).toEqual([]);
    board.touch(0, 2);
    expect([names(), names('cell')]).toEqual([['0,2', 'cup 0,2', 'web 0,2'], ['0,2']]);
    board.world.lockInput();
    expect(names()).toEqual([]);
  });
});

describe('things that change for a tutorial', () => {
  const producer = () =>
    new EntityScenarioProducer({
      world: board.world,
      componentFactory: factory,
      entityFinder: new EntityFinder(),
    });
  const cup = { type: 'entity', grid: 'tiles', entity: { type: 'cup' } };
  const update = {
    ...cup,
    action: 'update' as const,
    addComponents: { inventoryItem: {}, timer: { duration: 1 } },
    // Only replaces components that exist, so no lock is added.
    updateComponents: { timer: { duration: 5 }, lock: {} },
    removeComponents: { drag: true },
  };
  const keys = () => Object.keys(board.at(0, 0).components).sort();

  it('get back what was replaced, either in a later step or after a fault', async () => {
    const tutor = producer();
    const timer = board.at(0, 0).getComponent('timer');
    for (const undo of [() => tutor.produce({ ...cup, action: 'restore' }).run(), () => tutor.undoAll()]) {
      await tutor.produce(update).run();
      expect(keys()).toEqual(['inventoryItem', 'render', 'timer']);
      expect(board.at(0, 0).getComponent('timer')).not.toBe(timer);
      await undo();
      expect(board.at(0, 0).getComponent('timer')).toBe(timer);
    }
    // `entity` only selects the first cup, which has lost this component for good.
    expect(board.at(0, 2).getComponent('drag')).not.toBeNull();
  });

  it.each([
    [{ entities: { type: 'cup' } }, ['0,0', '0,2', '1,2']],
    [{ cell: { row: 0, col: 2, layer: 6 } }, ['0,2']],
    // The query only counts if the board lacks the cell.
    [{ cell: { row: 7, col: 0 }, entity: { type: 'jug' } }, ['1,1']],
  ])('are found by %j', async (where, places) => {
    const addComponents = { inventoryItem: {} };
    await producer()
      .produce({ type: 'entity', grid: 'tiles', action: 'update', addComponents, ...where })
      .run();
    const changed = board.grid.cells
      .flat()
      .filter((cell) => cell.getEntitiesByComponentName('inventoryItem').length);
    expect(changed.map(({ row, col }) => `${row},${col}`)).toEqual(places);
  });

  it('must exist from the start, unless the step looks for them when it runs', async () => {
    const plate = { type: 'entity', grid: 'tiles', action: 'update', entity: { type: 'plate' } } as const;
    expect(() => producer().produce(plate)).toThrow(`Not found entities by config: ${JSON.stringify(plate)}`);
    await producer()
      .produce({ ...plate, findEntityInRuntime: true })
      .run();
    const late = producer().produce({ ...update, entity: { type: 'jug' }, findEntityInRuntime: true });
    const jug = board.at(1, 1);
    board.cell(1, 1).setEntity(null);
    board.cell(0, 1).setEntity(jug);
    await late.run();
    expect(jug.hasEnabledComponent('inventoryItem')).toBe(true);
  });

  it('can be the world itself', async () => {
    const step = {
      type: 'entity',
      world: true,
      action: 'update',
      removeComponents: { inputQueue: true },
    } as const;
    await producer().produce(step).run();
    expect(board.world.getComponent('inputQueue')).toBeNull();
  });
});
