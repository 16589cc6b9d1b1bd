import type { PlainRecord } from '../types';
import type { DI } from './DI';
import { InstanceBuilderDI } from './InstanceBuilderDI';

export interface CreateOptions {
  /** Lay the arguments over the recipe's own instead of replacing them. */
  merge?: boolean;
  /** Hand the arguments over unresolved. */
  rawWrap?: boolean;
}

/** Makes objects from its own table of recipes, which a container resolves. */
export class ObjectFactory {
  constructor(
    private readonly di: DI,
    private table: Record<string, unknown> = {},
    /** The context of all objects, into which their recipes write, too. */
    private readonly ctx: PlainRecord = {},
  ) {}

  create<T = unknown>(
    key: string,
    args: readonly unknown[] = [],
    { merge = false, rawWrap = false }: CreateOptions = {},
  ): T {
    const recipe = Object.hasOwn(this.table, key) ? this.table[key] : undefined;
    if (!(recipe instanceof InstanceBuilderDI)) throw new Error(`${key} must be InstanceBuilderDI`);
    const copy = recipe.snapshot();
    args.forEach((arg, index) => {
      copy.setArg(arg, index, merge, rawWrap);
    });
    return this.di.createFromBuilder<T>(copy, this.ctx, key);
  }

  addConfigData(entries: Record<string, unknown>): void {
    this.table = { ...this.table, ...entries };
  }
}
