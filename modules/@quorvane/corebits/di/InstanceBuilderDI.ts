import { type AnyClass, type AnyFunction, isPlainRecord, type PlainRecord } from '../types';
import { type Construction, copyOneLevel, type RecipeCommand, runCommands, wrapEntries } from './commands';
import { InstanceRawDI, type InstanceReferenceDI } from './markers';

export const FROM_BUILDER = 'builder';
export const FROM_CTX = 'ctx';
export const FROM_DI = 'di';
export type FromType = typeof FROM_BUILDER | typeof FROM_CTX | typeof FROM_DI;

export type BuilderTable = Record<string, InstanceBuilderDI>;

/** "`from` (…) and `ref` (…) can't be used together" */
const TWO_SOURCES = 'Нельзя одновременно использовать from (from, fromBuilder, fromCtx) и ref (cfg, ctx)';

/** A recipe: how to make one object. Nothing is made before a container resolves it. */
export class InstanceBuilderDI {
  private _commands: RecipeCommand[] = [];
  private _ref: InstanceReferenceDI | null = null;
  private _from: string | null = null;
  private _fromType: FromType | null = null;
  private _ctx: PlainRecord = {};
  private _builders: BuilderTable = {};
  private _lazy = false;

  ctor(ctor: AnyClass | AnyFunction): this {
    if (typeof ctor !== 'function') throw new Error('ctor must be function');
    return this.setValue('ctor', ctor);
  }

  /** Calls the constructor as a plain function; its result is the instance. */
  closure(): this {
    return this.setValue('closure', true);
  }

  args(...values: unknown[]): this {
    return this.setValue('args', values);
  }

  /** With `rawWrap` the value, or each entry of a record, reaches the constructor unresolved. */
  setArg(value: unknown, index = 0, merge = false, rawWrap = false): this {
    return this.add({
      type: 'setArgValue',
      options: { index, merge, value: rawWrap ? wrap(value) : isPlainRecord(value) ? { ...value } : value },
    });
  }

  /** Merges each value over the argument at its position. */
  mergeArgs(...values: unknown[]): this {
    values.forEach((value, index) => {
      this.setArg(value, index, true);
    });
    return this;
  }

  mergeArgsWithWrap(...values: unknown[]): this {
    values.forEach((value, index) => {
      this.setArg(value, index, true, true);
    });
    return this;
  }

  /** Appends arguments to those that are set so far. */
  addArgs(...values: unknown[]): this {
    return this.add({ type: 'addArgs', options: { args: values } });
  }

  singleton(flag = true): this {
    return this.setValue('singleton', flag);
  }

  /** Passes on the recipe itself instead of the object it makes. */
  lazy(flag = true): this {
    this._lazy = flag;
    return this;
  }

  /** Sets the entries that this recipe adds to the context, for `DI.ctx` and `fromCtx`. */
  ctx(ctx: PlainRecord): this {
    this._ctx = ctx;
    return this;
  }

  /** Sets the recipes for `fromBuilder`. */
  builders(builders: BuilderTable): this {
    this._builders = builders;
    return this;
  }

  from(key: string): this {
    return this.setFrom(key, FROM_DI);
  }

  fromBuilder(name: string): this {
    return this.setFrom(name, FROM_BUILDER);
  }

  fromCtx(name: string): this {
    return this.setFrom(name, FROM_CTX);
  }

  ref(reference: InstanceReferenceDI): this {
    if (this._fromType) throw new Error(TWO_SOURCES);
    this._ref = reference;
    return this;
  }

  getCommands(): readonly RecipeCommand[] {
    return this._commands;
  }

  getRef(): InstanceReferenceDI | null {
    return this._ref;
  }

  getBuilders(): BuilderTable {
    return this._builders;
  }

  getFrom(): string | null {
    return this._from;
  }

  getFromType(): FromType | null {
    return this._fromType;
  }

  getCtx(): PlainRecord {
    return this._ctx;
  }

  getLazy(): boolean {
    return this._lazy;
  }

  snapshot(): InstanceBuilderDI {
    const copy = new InstanceBuilderDI();
    copy._commands = this._commands.map((command) => ({ ...command }));
    copy._ref = this._ref;
    copy._from = this._from;
    copy._fromType = this._fromType;
    copy._ctx = { ...this._ctx };
    copy._builders = { ...this._builders };
    copy._lazy = this._lazy;
    return copy;
  }

  /** Appends the other recipe's commands to its own, and takes over whether it is lazy. */
  applyBuilder(other: InstanceBuilderDI): this {
    this._lazy = other._lazy;
    this._commands.push(...other._commands);
    return this;
  }

  /** Returns what the commands result in: the constructor and its arguments. Doesn't make the object yet. */
  create(): Construction {
    return runCommands(this._commands, (value) => value instanceof InstanceBuilderDI);
  }

  private setValue(property: keyof Construction, value: unknown): this {
    return this.add({ type: 'setValue', options: { property, value: copyOneLevel(value) } });
  }

  private setFrom(from: string, type: FromType): this {
    if (this._ref) throw new Error(TWO_SOURCES);
    this._from = from;
    this._fromType = type;
    return this;
  }

  private add(command: RecipeCommand): this {
    this._commands.push(command);
    return this;
  }
}

function wrap(value: unknown): unknown {
  if (value === undefined) return value;
  return isPlainRecord(value) ? wrapEntries(value) : new InstanceRawDI(value);
}
