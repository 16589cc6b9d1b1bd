import type { CellRecordData, EntityConfig, GridRecord } from '@quorvane/tesselix/engine';
import type { ThrowLevel } from '#scripts/configs/event-games/precise-throw/levels';

/** Far more than any level needs. */
const MAX_ATTEMPTS = 500;

/** How many of each kind of toy. */
type Counts = Readonly<Record<string, number>>;

interface Size {
  rows: number;
  cols: number;
}

interface Toy extends Size {
  type: string;
}

interface LevelGoal {
  options: { entityTypes: string[]; total: number };
}

/** Hides the toys of a level behind its balloons, in different places each time. */
export class LevelAdapter {
  constructor(
    private readonly _entities: Readonly<Record<string, EntityConfig>>,
    /** Suffix of the types of toys that lie on their side. */
    private readonly _turned: string,
    /** Type of the balloons, one of which covers each cell. */
    private readonly _cover: string,
  ) {}

  loadTiles(
    counts: Counts,
    size: Size,
    presets: ThrowLevel['presets'] = [],
    random: () => number = Math.random,
  ): GridRecord {
    for (let attempt = 0; attempt < MAX_ATTEMPTS; attempt++) {
      const toys = this._layOut(counts, size, presets, random);
      if (toys) return { ...size, cells: [...this._coverCells(size), ...toys, ...presets] };
    }
    throw new Error(`The toys don't fit: ${JSON.stringify(counts)} on ${size.rows} x ${size.cols}`);
  }

  /**
   * Returns one goal for each kind of toy in `counts`, whichever way the toys lie. Presets of the same kind
   * count, too.
   */
  loadGoals(counts: Counts, presets: ThrowLevel['presets'] = []): LevelGoal[] {
    return Object.entries(counts).map(([kind, count]) => {
      const entityTypes = [kind, `${kind}${this._turned}`];
      const total = count + presets.filter(({ entity }) => entityTypes.includes(entity.type)).length;
      return { options: { entityTypes, total } };
    });
  }

  private _coverCells({ rows, cols }: Size): CellRecordData[] {
    return Array.from({ length: rows * cols }, (_, index) => ({
      row: Math.floor(index / cols),
      col: index % cols,
      entity: { type: this._cover },
    }));
  }

  /** Returns null if a toy finds no place. The whole layout is then tried again. */
  private _layOut(
    counts: Counts,
    size: Size,
    presets: NonNullable<ThrowLevel['presets']>,
    random: () => number,
  ): CellRecordData[] | null {
    const taken = new Set<number>();
    const cellsOf = (row: number, col: number, { rows, cols }: Size): number[] =>
      Array.from(
        { length: rows * cols },
        (_, i) => (row + Math.floor(i / cols)) * size.cols + col + (i % cols),
      );
    const take = (row: number, col: number, toy: Size): void => {
      for (const cell of cellsOf(row, col, toy)) taken.add(cell);
    };
    for (const { row, col, entity } of presets) take(row, col, this._sizeOf(entity.type));
    const placed: CellRecordData[] = [];
    for (const toy of this._pickToys(counts, random)) {
      const places: [row: number, col: number][] = [];
      for (let row = 0; row <= size.rows - toy.rows; row++) {
        for (let col = 0; col <= size.cols - toy.cols; col++) {
          if (!cellsOf(row, col, toy).some((cell) => taken.has(cell))) places.push([row, col]);
        }
      }
      const place = places[Math.floor(random() * places.length)];
      if (!place) return null;
      const [row, col] = place;
      take(row, col, toy);
      placed.push({ row, col, entity: { type: toy.type } });
    }
    return placed;
  }

  /** Lays some toys on their side. The large ones come first, because they would find no place later. */
  private _pickToys(counts: Counts, random: () => number): Toy[] {
    const kinds = Object.entries(counts).flatMap(([kind, count]) => Array<string>(count).fill(kind));
    const toys = kinds.map((kind) => {
      const upright = this._sizeOf(kind);
      const isTurned = random() < 0.5 && upright.rows !== upright.cols;
      const type = isTurned ? `${kind}${this._turned}` : kind;
      return { type, ...this._sizeOf(type) };
    });
    return toys.sort((a, b) => b.rows * b.cols - a.rows * a.cols);
  }

  private _sizeOf(type: string): Size {
    const size = this._entities[type]?.components?.['size'] as Partial<Size> | undefined;
    return { rows: size?.rows ?? 1, cols: size?.cols ?? 1 };
  }
}
