import type { Node } from '@quorvane/stage';
import { ScenarioTargetResolver } from '../ScenarioTargetResolver';
import type { FilterOptions, NodesFilter } from './NodesFilter';
import { isOfType } from './typedTarget';

export interface FilteringTarget {
  type: 'filtering';
  targets: readonly unknown[];
  /** A filter's name, alone or with options. */
  filter: string | { type: string; preventEmptyResult?: boolean; [key: string]: unknown };
}

export interface FilteringTargetResolverOptions {
  /** Finds the nodes to choose from. */
  targetResolver?: ScenarioTargetResolver | null;
  filters?: Readonly<Record<string, NodesFilter>>;
}

/** Lets a tutorial choose the place that suits the moment, such as one that hides nothing important. */
export class FilteringTargetResolver extends ScenarioTargetResolver {
  static readonly TARGET_TYPE = 'filtering';

  private _targetResolver: ScenarioTargetResolver | null;
  private readonly _filters: Readonly<Record<string, NodesFilter>>;

  constructor({ targetResolver = null, filters = {} }: FilteringTargetResolverOptions = {}) {
    super();
    this._targetResolver = targetResolver;
    this._filters = filters;
  }

  setTargetResolver(resolver: ScenarioTargetResolver): void {
    this._targetResolver = resolver;
  }

  override resolveTarget(target: unknown): Node[] {
    if (!isOfType<FilteringTarget>(target, FilteringTargetResolver.TARGET_TYPE)) {
      return super.resolveTarget(target);
    }
    const { type: name, ...given } =
      typeof target.filter === 'string' ? { type: target.filter } : target.filter;
    const options: FilterOptions = { preventEmptyResult: true, ...given };
    if (!this._targetResolver) throw new Error("Target resolver wasn't set");
    if (!Object.hasOwn(this._filters, name)) throw new Error(`Unknown filter "${name}"`);
    const nodes = this._targetResolver.resolveTargets(target.targets);
    const chosen = this._filters[name].filter(nodes, options);
    return chosen.length === 0 && options.preventEmptyResult ? nodes : chosen;
  }
}
