import type { AnyClass, AnyFunction, PlainRecord } from '../types';
import { InstanceBuilderDI } from './InstanceBuilderDI';
import { InstanceContainerDI, type SingletonMaker } from './InstanceContainerDI';
import { InstanceFunctionDI, InstanceObjectDI, InstanceRawDI, InstanceReferenceDI } from './markers';
import { ResolutionPath } from './ResolutionPath';
import type { RegisteredName } from './registrations';

type Recipe = InstanceBuilderDI | InstanceObjectDI | InstanceFunctionDI | InstanceRawDI;
type ArgsOf<Maker> = Maker extends abstract new (
  ...args: infer Args
) => unknown
  ? Args
  : Maker extends (...args: infer Args) => unknown
    ? Args
    : never;
/**
 * A value or a recipe for it. Records and lists may mix both. Records may leave out entries, which another
 * recipe can merge in later.
 */
export type ValueOrRecipe<T> = T | Recipe | Parts<T>;
type Parts<T> = T extends AnyFunction
  ? never
  : T extends readonly (infer Entry)[]
    ? readonly ValueOrRecipe<Entry>[]
    : T extends object
      ? { [Name in keyof T]?: ValueOrRecipe<T[Name]> }
      : never;
/** The options that a recipe for the class or function may set. */
export type OptionsOf<Maker extends AnyClass | AnyFunction> = ValueOrRecipe<NonNullable<ArgsOf<Maker>[0]>>;
export type RecipeArgs<Args extends readonly unknown[]> = {
  [Place in keyof Args]?: ValueOrRecipe<Args[Place]>;
};

export type Registration = InstanceBuilderDI | InstanceObjectDI | InstanceFunctionDI;
export type RegistrationTable = Record<string, Registration>;

interface Singleton {
  instance: unknown;
  maker: SingletonMaker;
  /** The registration that produced it, if it was requested by its key. */
  registration?: Registration;
}

/** The container: creates objects by key from recipes. Its static methods build the recipes. */
export class DI {
  /** @internal The path of the current resolution. */
  readonly path = new ResolutionPath();
  private readonly singletons = new Map<string, Singleton>();

  constructor(private table: RegistrationTable = {}) {}

  /** Creates a new object each time, always with `new`: use `closure` for arrow functions. */
  static instance<Maker extends AnyClass | AnyFunction>(
    ctor?: Maker,
    ...args: RecipeArgs<ArgsOf<Maker>>
  ): InstanceBuilderDI {
    const recipe = new InstanceBuilderDI();
    if (ctor) recipe.ctor(ctor);
    return args.length ? recipe.args(...args) : recipe;
  }

  /**
   * Inside another recipe, the singleton is stored under its place there, such as `arg:0` or the name of an
   * entry. All recipes with a singleton of this class in that place share it; one of another class fails.
   */
  static singleton<Maker extends AnyClass | AnyFunction>(
    ctor?: Maker,
    ...args: RecipeArgs<ArgsOf<Maker>>
  ): InstanceBuilderDI {
    return DI.instance(ctor, ...args).singleton();
  }

  /** The container itself. */
  static self(): InstanceBuilderDI {
    return new InstanceBuilderDI().ref(new InstanceReferenceDI());
  }

  /** What is registered under the key. */
  static cfg(key: RegisteredName): InstanceBuilderDI {
    if (!key) throw new Error('Key must be a string');
    return new InstanceBuilderDI().ref(new InstanceReferenceDI(key));
  }

  /** An entry of the current resolution's context. */
  static ctx(name: string): InstanceBuilderDI {
    return new InstanceBuilderDI().ref(new InstanceReferenceDI(name, false));
  }

  /** Creates a new object from the key's recipe, with the given arguments merged over its own. */
  static from(key: string, ...args: unknown[]): InstanceBuilderDI {
    return new InstanceBuilderDI().from(key).mergeArgs(...args);
  }

  /** Creates a new object from one of the enclosing recipe's `builders`. */
  static fromBuilder(name: string): InstanceBuilderDI {
    return new InstanceBuilderDI().fromBuilder(name);
  }

  /** Creates a new object from a recipe that an enclosing one has in its `ctx`. */
  static fromCtx(name: string): InstanceBuilderDI {
    return new InstanceBuilderDI().fromCtx(name);
  }

  /** Services and other objects must be wrapped, or they arrive as plain copies of their fields. */
  static raw<T>(value: T): InstanceRawDI<T> {
    return new InstanceRawDI(value);
  }

  /** The result of calling the function with the resolved arguments. */
  static closure(func: AnyFunction, ...args: unknown[]): InstanceBuilderDI {
    return new InstanceBuilderDI()
      .ctor(func)
      .args(...args)
      .closure();
  }

  /** The value itself, never a copy. Unlike `raw`, this can also be registered under a key. */
  static value(value: unknown): InstanceBuilderDI {
    return DI.closure(() => value);
  }

  /** A copy of the record in which each entry is resolved. */
  static object(record: PlainRecord): InstanceObjectDI {
    return new InstanceObjectDI(record);
  }

  static function(func: AnyFunction, ...args: unknown[]): InstanceFunctionDI {
    console.warn('deprecated:', 'Use DI.closure instead');
    return new InstanceFunctionDI(func, args);
  }

  /** Replaces all registrations. Existing singletons stay. */
  configure(table: RegistrationTable): void {
    this.table = table;
  }

  /** Adds a registration or replaces the one with the same key. */
  register(key: string, registration: Registration): void {
    this.table = { ...this.table, [key]: registration };
  }

  getConfig(key: string): Registration {
    const registration = this.find(key);
    // "There is no DI configuration"
    if (!registration) throw this.path.failure(`Отсутствует DI конфигурация: ${key}`);
    return registration;
  }

  setSingleton(key: string, instance: unknown, maker: SingletonMaker = null): void {
    this.singletons.set(key, { instance, maker });
  }

  getSingleton(key: string): unknown {
    return this.singletons.get(key)?.instance;
  }

  /** @internal */
  getSingletonMaker(key: string): SingletonMaker {
    return this.singletons.get(key)?.maker ?? null;
  }

  /** Context entries that the recipes declare are written into `ctx`. */
  create<T = unknown>(key: string, ctx?: PlainRecord): T {
    const registration = this.find(key);
    const existing = this.singletons.get(key);
    // Services are requested all the time: skip the resolution if the registration is still the same.
    if (!ctx && registration && existing?.registration === registration) return existing.instance as T;
    const instance = this.createFromBuilder<T>(registration, ctx, key);
    const singleton = this.singletons.get(key);
    if (singleton && singleton.instance === instance) singleton.registration = registration;
    return instance;
  }

  createFromBuilder<T = unknown>(registration: unknown, ctx: PlainRecord = {}, key = ''): T {
    const scope = new InstanceContainerDI(this, key).configure({ ctx });
    if (registration instanceof InstanceBuilderDI) return scope.createInstance(registration) as T;
    if (registration instanceof InstanceObjectDI || registration instanceof InstanceFunctionDI) {
      return scope.processParam(registration) as T;
    }
    throw this.path.failure(`${key} must be InstanceBuilderDI`);
  }

  private find(key: string): Registration | undefined {
    return Object.hasOwn(this.table, key) ? this.table[key] : undefined;
  }
}

/** The default container. */
export const di = new DI();
