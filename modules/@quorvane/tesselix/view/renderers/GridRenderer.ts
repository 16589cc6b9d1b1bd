import type { Grid, State } from '../../engine';
import type { GridViewComponent } from '../grid';
import { renderComponentOf } from '../grid/viewNode';
import type { EntityRenderer } from './EntityRenderer';
import { Renderer } from './Renderer';

export class GridRenderer extends Renderer {
  constructor(
    protected readonly _gridView: GridViewComponent,
    protected readonly _entityRenderer: EntityRenderer,
  ) {
    super();
  }

  override render({ data: grid }: State<Grid>): void {
    this._gridView.renderGrid(grid, this._entityRenderer);
    const component = renderComponentOf(grid);
    if (component) component.node = this._gridView.node;
  }
}
