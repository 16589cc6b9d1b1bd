import type { LayoutOptions, WindowLayoutComponent } from '@quorvane/playrig';
import { component } from '@quorvane/stage';
import {
  entryForLast,
  type ItemsByPlace,
  ShopOfferCardLayoutComponent,
  type ShopOfferCardLayoutOptions,
} from './ShopOfferCardLayoutComponent';

interface Options extends LayoutOptions {
  item?: LayoutOptions;
  replaceItems?: ItemsByPlace;
  /** `placeholder` is one place of a row. */
  rows?: LayoutOptions & { count?: number; placeholder?: LayoutOptions };
  /** How many places each row has. */
  columns?: readonly number[];
  /** One layout for all rows, or one for each; rows without one use the first. */
  defaultItem?: LayoutOptions | Readonly<Record<number, LayoutOptions | undefined>>;
  /** Layouts for single items, by row and then by place in the row. */
  itemRowIndexReplace?: Readonly<Record<number, ItemsByPlace | undefined>>;
}

interface Place {
  row: number;
  column: number;
  isLastInRow: boolean;
}

/** Items in rows, one above the other. Not used yet. */
@component('ShopOfferCardRackLayoutComponent', { menu: 'Windows/Shop/ShopOfferCardRackLayoutComponent' })
export class ShopOfferCardRackLayoutComponent extends ShopOfferCardLayoutComponent {
  readonly #rows: WindowLayoutComponent[] = [];

  override initialize(options: Options = {}): void {
    this.initializeRowsAndPlaceholders(options);
    super.initialize(options as ShopOfferCardLayoutOptions);
  }

  initializeRowsAndPlaceholders({ rows, columns = [] }: Options): void {
    if (!rows) return;
    for (let row = 0; row < (rows.count ?? 1); row++) {
      const view = this._instantiateLayout(this.node, rows);
      this.#rows.push(view);
      for (let column = 0; rows.placeholder && column < (columns[row] ?? 0); column++) {
        this._holders.push(this._instantiateLayout(view.node, rows.placeholder).node);
      }
    }
  }

  /** An item for which `columns` has no place counts as in the first place of the first row. */
  parseItemCoords(index: number, count: number): Place {
    const { columns = [] } = this.#options;
    let first = 0;
    for (const [row, places] of columns.entries()) {
      const column = index - first;
      if (column < places) return { row, column, isLastInRow: column === places - 1 || index === count - 1 };
      first += places;
    }
    return { row: 0, column: 0, isLastInRow: false };
  }

  override getItemPrefab(index: number, count: number): LayoutOptions {
    const { replaceItems, itemRowIndexReplace } = this.#options;
    const { row, column, isLastInRow } = this.parseItemCoords(index, count);
    const ofRow = itemRowIndexReplace?.[row];
    return (
      replaceItems?.[index] ||
      ofRow?.[column] ||
      entryForLast(ofRow, isLastInRow) ||
      super.getItemPrefab(index, count)
    );
  }

  protected override _getDefaultItem(index: number, count: number): LayoutOptions {
    const { defaultItem, item = {} } = this.#options;
    if (!defaultItem) return item;
    if ('prefab' in defaultItem) return defaultItem as LayoutOptions;
    const byRow = defaultItem as Readonly<Record<number, LayoutOptions | undefined>>;
    return byRow[this.parseItemCoords(index, count).row] ?? byRow[0] ?? item;
  }

  get #options(): Options {
    return this.getOptions() as Options;
  }
}
