import { globalEvents, make, type Node, node, Sprite } from '@quorvane/stage';
import type { TestStage } from '@quorvane/stage/testing';
import {
  type Cell,
  type ComponentClass,
  type ComponentConfigs,
  DestroySystem,
  EntitySystem,
  InputComponent,
  MergeDragHandler,
  MergeSystem,
  SimpleMergeStrategy,
} from '@quorvane/tesselix/engine';
import { boardFrom, type TestBoard } from '@quorvane/tesselix/engine/testing';
import {
  AnimationComponent,
  CellViewComponent,
  type EntityRenderDecorator,
  EntityRenderer,
  EntityViewComponent,
  type GameActionPipeline,
  GameActionSystem,
  GridViewComponent,
  PrefabFactory,
  PrefabRenderDecorator,
  RenderSystem,
  SpriteEntityViewComponent,
  viewNodeOf,
} from '@quorvane/tesselix/view';
import { DragInputStatusDragHandler } from '../drag/DragInputStatusDragHandler';
import { HMDragSystem } from '../drag/HMDragSystem';
import { GridEntityRenderer } from './items/look';

export const CELL = 100;
/** Items are drawn larger than they are shown. */
export const SCALE = 0.5;

export interface ShownBoardOptions {
  items?: Record<string, ComponentConfigs>;
  components?: Record<string, ComponentClass>;
  /** Nodes added to every item, keyed by decorator name. */
  marks?: Record<string, () => Node>;
  /** Nodes added to every cell, keyed by decorator name. */
  cellMarks?: Record<string, () => Node>;
  /** Components of the world. */
  world?: ComponentConfigs;
  pipeline?: (board: TestBoard) => GameActionPipeline;
}

export interface ShownBoard {
  board: TestBoard;
  view: GridViewComponent;
  /** The node of the item in the cell. */
  nodeAt(row: number, col: number): Node;
  /** The node of the cell itself. */
  placeOf(row: number, col: number): Node;
  /** Whether the player can do something now. */
  isOpen(): boolean;
  /** The sounds played since the last call. */
  heard(): string[];
}

const cellPrefab = (): Node =>
  node({
    width: CELL,
    height: CELL,
    components: [make(CellViewComponent), make(EntityViewComponent)],
  });

function itemPrefab(): Node {
  const _sprite = make(Sprite);
  const size = CELL / SCALE;
  return node({
    width: size,
    height: size,
    components: [make(EntityViewComponent), make(SpriteEntityViewComponent, { _sprite })],
    children: [node({ name: 'picture', width: size, height: size, components: [_sprite] })],
  });
}

/** Shows a small board with real rules, to test its animations and sounds. */
export function showBoard(stage: TestStage, text: string, options: ShownBoardOptions = {}): ShownBoard {
  const { items = {}, marks = {}, cellMarks = {}, pipeline } = options;
  const [cells, entities] = [node({ name: 'cells' }), node({ name: 'entities' })];
  const view = make(GridViewComponent, { cells, entities, scale: SCALE });
  stage.canvas.addChild(node({ name: 'grid', components: [view], children: [cells, entities] }));
  const factory = new PrefabFactory({}, { defaultPrefab: 'entity' });
  const makers: Record<string, () => Node> = { ...marks, ...cellMarks, cell: cellPrefab, entity: itemPrefab };
  factory.createNode = (key) => (makers[key] ?? itemPrefab)();
  const decorators: Record<string, EntityRenderDecorator> = Object.fromEntries(
    Object.keys({ ...marks, ...cellMarks }).map((prefab) => [
      prefab,
      new PrefabRenderDecorator({ prefab, factory }),
    ]),
  );
  const renderer = new EntityRenderer({ prefabFactory: factory, entityDecorators: decorators });
  /** The components that an item needs to be shown and animated. */
  const visible = { render: { decorators: Object.keys(marks) }, animation: {} };
  const types = [...new Set([...text.split(/[\s/]+/), ...Object.keys(items)])].filter((type) =>
    /\w/.test(type),
  );
  const board = boardFrom(text, {
    components: { animation: AnimationComponent, ...options.components },
    world: options.world,
    entities: {
      cell: { components: { render: { decorators: Object.keys(cellMarks) } } },
      grid: { components: { render: {} } },
      ...Object.fromEntries(types.map((type) => [type, { components: { ...visible, ...items[type] } }])),
    },
    rules: (testBoard) => {
      const { world, entitySystem } = testBoard;
      const merge = new MergeSystem(world, entitySystem, new SimpleMergeStrategy());
      return [
        new HMDragSystem(world, [new DragInputStatusDragHandler(world), new MergeDragHandler(world, merge)]),
        merge,
        new RenderSystem(world, {
          [EntitySystem.STATE_CREATE_ENTITY]: new GridEntityRenderer(view, renderer),
        }),
        new GameActionSystem(world, pipeline?.(testBoard) ?? []),
        new DestroySystem(world),
      ];
    },
  });
  view.renderGrid(board.grid, renderer);
  let sounds: string[] = [];
  globalEvents.on('playSound', (sound: string) => sounds.push(sound));
  return {
    board,
    view,
    nodeAt: (row, col) => viewNodeOf(board.at(row, col))!,
    placeOf: (row, col) => viewNodeOf(board.cell(row, col))!,
    isOpen: () => board.world.getComponent(InputComponent.KEY)!.enable,
    heard: () => {
      const news = sounds;
      sounds = [];
      return news;
    },
  };
}

/** Drags an item from its cell over others. `drop` lets go of it on the last one. */
export function carry({ board, placeOf }: ShownBoard, from: Cell, ...over: Cell[]) {
  const entity = from.getEntity()!;
  const record = { grid: board.grid, startCell: from, entity };
  // `true` sends the input even while animations lock the board.
  const touch = (type: string, cell: Cell, { position } = placeOf(cell.row, cell.col)) =>
    board.input({ type, data: { ...record, cell, position } }, true);
  touch('dragstart', from, viewNodeOf(entity)!);
  for (const cell of over) touch('drag', cell);
  return { drop: () => touch('drop', over.at(-1) ?? from) };
}
