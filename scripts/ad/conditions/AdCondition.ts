export interface AdConditionOptions {
  /** Placements that it decides about; all when left out. */
  placements?: readonly string[];
  /** Its answer for other placements. */
  defaultResult?: boolean;
  _name?: string;
}

/** Anything that says yes or no at once; the game's own conditions need no arguments. */
export interface Checkable {
  check(main?: string, data?: unknown): boolean;
}

/** Decides whether an ad may be shown at a place. */
export abstract class AdCondition<O extends AdConditionOptions = AdConditionOptions> implements Checkable {
  constructor(protected readonly options: O) {}

  check(main = '', data?: unknown): boolean {
    const { placements, defaultResult = true } = this.options;
    return !placements || placements.includes(main) ? this._check(main, data) : defaultResult;
  }

  getName(): string {
    return this.options._name ?? this.constructor.name;
  }

  protected abstract _check(main: string, data?: unknown): boolean;
}
