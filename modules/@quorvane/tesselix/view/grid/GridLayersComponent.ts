// The ground of a board, and the layers that stand on it.

import {
  type ClickHandler,
  component,
  type Node,
  rectUnion,
  type Sprite,
  type SpriteFrame,
  type Vec2,
  vec2,
} from '@quorvane/stage';
import { type Cell, type Entity, type Grid, SizeComponent } from '../../engine';
import { type GridViewDecoratorComponent, ViewComponent, viewNodeOf } from './ViewComponent';

/** The ground of one cell, and the place for the entities on it. */
@component('CellViewComponent')
export class CellViewComponent extends ViewComponent {
  _spriteComponent: Sprite | null = null;
  spriteFrames: SpriteFrame[] = [];

  /**
   * Returns the middle of the cells that the entity covers, in the space that cells and entities share. One
   * without a size or a view only covers this cell.
   */
  getEntityPosition(entity: Entity): Vec2 {
    const size = entity.getEnabledComponent(SizeComponent.KEY);
    if (!size || !viewNodeOf(entity)) return this.node.position;
    const sum = vec2();
    for (const cell of size.area) {
      const node = viewNodeOf(cell);
      sum.x += node?.x ?? 0;
      sum.y += node?.y ?? 0;
    }
    const count = size.area.length || 1;
    return vec2(sum.x / count, sum.y / count);
  }

  setEntityPosition(entity: Entity): void {
    const node = viewNodeOf(entity);
    if (node) node.position = this.getEntityPosition(entity);
  }

  setSpriteFrame(index: number): void {
    const frame = this.spriteFrames[index];
    if (frame && this._spriteComponent) this._spriteComponent.spriteFrame = frame;
  }
}

/** Creates an entity's view node and stores it in the entity's render component. */
export interface ViewRenderer {
  render(entity: Entity): void;
}

/** Draws a grid as two layers in the same space: the cells, and above them the entities. */
export abstract class GridLayersComponent extends ViewComponent {
  cells!: Node;
  entities!: Node;
  /** Entities are drawn larger than they are shown, so that they stay sharp when they grow. */
  scale = 0.5;
  decorators: GridViewDecoratorComponent[] = [];
  /** Called each time the grid has been rendered. */
  _renderHandlers: ClickHandler[] = [];

  protected _grid: Grid | null = null;

  renderGrid(grid: Grid, renderer: ViewRenderer): void {
    this._grid = grid;
    this._renderGrid(grid, renderer);
    this._centerLayers(grid);
    this._executeDecorators();
    for (const handler of this._renderHandlers) handler.call();
  }

  /** The cell is passed if it is known, since some boards stack their entities by it. */
  renderEntity(entity: Entity, renderer: ViewRenderer, _cell?: Cell): void {
    renderer.render(entity);
    const node = viewNodeOf(entity);
    if (!node) return;
    node.zIndex = entity.layer;
    this._addEntityNode(entity, node);
  }

  clean(): void {
    this.entities.destroyAllChildren();
    this.cells.destroyAllChildren();
  }

  /** Called whenever an entity's node joins the layer, also when it comes back. */
  protected abstract _listenTo(grid: Grid, entity: Entity, node: Node): void;

  protected _addEntityNode(entity: Entity, node: Node): void {
    if (node.parent === this.entities) return;
    this.entities.addChild(node);
    node.scale = this.scale;
    if (this._grid) this._listenTo(this._grid, entity, node);
  }

  protected _renderGrid(grid: Grid, renderer: ViewRenderer): void {
    for (const cell of grid.cells.flat()) {
      renderer.render(cell);
      const node = viewNodeOf(cell);
      if (!node) continue;
      this._processNode(grid, cell, node);
      for (const entity of cell.entities) {
        this.renderEntity(entity, renderer, cell);
        node.getComponent(CellViewComponent)?.setEntityPosition(entity);
      }
      this.cells.addChild(node);
    }
  }

  /** Row 0 is at the top; the whole grid is centred on the layer's origin. */
  protected _processNode(grid: Grid, cell: Cell, node: Node): void {
    const { width, height } = node;
    node.setPosition(width * (cell.col + 0.5 - grid.cols / 2), height * (grid.rows / 2 - cell.row - 0.5));
  }

  /** Moves the layers so that the enabled part of the grid lies in the middle of this view. */
  protected _centerLayers(grid: Grid): void {
    const boxes = this.cells.children.map((node) => node.boundingBox());
    if (boxes.length === 0) return;
    const box = boxes.reduce(rectUnion);
    const width = box.width * this.cells.scaleX;
    const height = box.height * this.cells.scaleY;
    const visible = grid.visibleSize;
    const x = (width / grid.cols) * ((grid.cols - visible.cols) / 2 - visible.colsOffset);
    const y = (height / grid.rows) * ((visible.rows - grid.rows) / 2 + visible.rowsOffset);
    this.cells.setPosition(x, y);
    this.entities.setPosition(x, y);
    this.node.setSize(width, height);
  }

  protected _executeDecorators(): void {
    if (this._grid) for (const decorator of this.decorators) decorator.render(this._grid);
  }
}
