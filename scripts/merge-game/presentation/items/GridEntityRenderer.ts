import type { CellRecord, State } from '@quorvane/tesselix/engine';
import { GridRenderer } from '@quorvane/tesselix/view';

type Newcomer = Partial<CellRecord>;

/** Puts what has just been made into the view of the grid. */
export class GridEntityRenderer extends GridRenderer {
  override render({ data }: State<unknown>): void {
    for (const { entity, cell } of [data as Newcomer | readonly Newcomer[]].flat()) {
      if (entity) this._gridView.renderEntity(entity, this._entityRenderer, cell);
    }
  }
}
