import type { AnyClass, AnyFunction, PlainRecord } from '../types';
import type { Construction } from './commands';
import type { DI } from './DI';
import { type BuilderTable, FROM_BUILDER, FROM_CTX, FROM_DI, InstanceBuilderDI } from './InstanceBuilderDI';
import { InstanceFunctionDI, InstanceObjectDI, InstanceRawDI } from './markers';

/** Shared by all steps of one resolution: an entry added by one recipe is visible to all later ones. */
export interface ScopeRecords {
  /** Resolved values by name. */
  ctx: PlainRecord;
  /** The entries that recipes have added to `ctx`, unresolved. */
  rawCtx: PlainRecord;
  builders: BuilderTable;
}

/** One step of a resolution. A singleton made here is kept under its `key`. */
export class InstanceContainerDI {
  private records: ScopeRecords = { ctx: {}, rawCtx: {}, builders: {} };

  constructor(
    private readonly di: DI,
    private key: string,
    /** True for a position inside another recipe, false for an explicit key. */
    private inline = false,
  ) {}

  configure({ ctx = {}, rawCtx = {}, builders = {} }: Partial<ScopeRecords>): this {
    this.records = { ctx, rawCtx, builders };
    return this;
  }

  createInstance(recipe: InstanceBuilderDI): unknown {
    return this.di.path.within(this.key, () => {
      const ready = this.prepare(recipe);
      const ref = ready.getRef();
      if (ref) return ref.self ? this.di : this.records.ctx[ref.key!];
      return this.build(ready.create());
    });
  }

  /** Resolves a value, with the scope's key as its position. */
  processParam(value: unknown): unknown {
    return this.resolve(value, this.key);
  }

  private build(construction: Construction): unknown {
    const { ctor, args, singleton, closure } = construction;
    if (!ctor) throw this.di.path.failure(`No constructor for ${this.key}`);
    const existing = singleton ? this.di.getSingleton(this.key) : null;
    if (existing) {
      // Inline singletons at the same position have the same key, so this one may be of another class.
      if (this.inline && this.di.getSingletonMaker(this.key) !== ctor) {
        throw this.di.path.failure(`Another inline singleton already holds the position ${this.key}`);
      }
      return existing;
    }
    const resolved = args.map((arg, index) => this.resolve(arg, `arg:${index}`));
    const instance = closure
      ? (ctor as (...args: unknown[]) => unknown)(...resolved)
      : unbox(new (ctor as new (...args: unknown[]) => object)(...resolved));
    if (singleton && instance) this.di.setSingleton(this.key, instance, ctor);
    return instance;
  }

  /** Follows references and templates until the recipe itself says what to make. */
  private prepare(recipe: InstanceBuilderDI): InstanceBuilderDI {
    Object.assign(this.records.builders, recipe.getBuilders());
    for (const [name, value] of Object.entries(recipe.getCtx())) {
      this.records.rawCtx[name] = value;
      this.records.ctx[name] = this.resolve(value, `ctx:${name}`);
    }
    const ref = recipe.getRef();
    if (ref?.absolute && ref.key) {
      this.key = ref.key;
      this.inline = false;
      return this.prepareOver(ref.key, this.registration(ref.key), recipe);
    }
    const from = recipe.getFrom();
    // An object derived from a singleton's recipe is made anew each time.
    return from === null
      ? recipe
      : this.prepareOver(from, this.template(recipe, from).singleton(false), recipe);
  }

  private prepareOver(key: string, base: InstanceBuilderDI, recipe: InstanceBuilderDI): InstanceBuilderDI {
    this.di.path.enter(key);
    return this.prepare(base.applyBuilder(recipe));
  }

  private template(recipe: InstanceBuilderDI, from: string): InstanceBuilderDI {
    switch (recipe.getFromType()) {
      case FROM_DI:
        return this.registration(from);
      case FROM_BUILDER:
        return this.snapshotOf(this.records.builders[from], from);
      case FROM_CTX:
        return this.snapshotOf(this.records.rawCtx[from], from);
      default:
        throw this.di.path.failure(`Unknown 'fromType' ${recipe.getFromType()} of ${from}`);
    }
  }

  private registration(key: string): InstanceBuilderDI {
    return this.snapshotOf(this.di.getConfig(key), key);
  }

  private snapshotOf(recipe: unknown, name: string): InstanceBuilderDI {
    if (recipe instanceof InstanceBuilderDI) return recipe.snapshot();
    throw this.di.path.failure(`${name} must be InstanceBuilderDI`);
  }

  private resolve(value: unknown, key: string): unknown {
    if (typeof value !== 'object' || value === null) return value;
    if (value instanceof InstanceRawDI) return value.value;
    if (value instanceof InstanceBuilderDI) {
      if (value.getLazy()) return value;
      return new InstanceContainerDI(this.di, key, true).configure(this.records).createInstance(value);
    }
    return this.di.path.within(key, () => {
      if (value instanceof InstanceFunctionDI) {
        const args = value.args.map((arg, index) => this.resolve(arg, String(index)));
        return (value.func as (...args: unknown[]) => unknown)(...args);
      }
      if (Array.isArray(value)) return value.map((item, index) => this.resolve(item, String(index)));
      return this.resolveEntries(value instanceof InstanceObjectDI ? value.value : (value as PlainRecord));
    });
  }

  /** Includes symbol keys, which can name events and the slots of an `ActionCaller`. */
  private resolveEntries(record: PlainRecord): PlainRecord {
    const copy: PlainRecord = { ...record };
    for (const name of Reflect.ownKeys(copy) as string[]) copy[name] = this.resolve(copy[name], String(name));
    return copy;
  }
}

/** Turns the result of `new Number(5)` into a plain 5. */
function unbox(instance: object): unknown {
  const boxed = instance instanceof Number || instance instanceof String || instance instanceof Boolean;
  return boxed ? instance.valueOf() : instance;
}

/** The class or function that made a singleton, or null if it was set from outside. */
export type SingletonMaker = AnyClass | AnyFunction | null;
