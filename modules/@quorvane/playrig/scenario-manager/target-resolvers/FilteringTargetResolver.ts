// Tutorial targets that filters choose from several nodes.

import { type Node, type Rect, rectIntersection } from '@quorvane/stage';
import type { BackdropManager } from '../../ui/backdrop';
import { DialogComponent } from '../../ui/dialogs';
import { ScenarioTargetResolver } from '../ScenarioTargetResolver';
import { isOfType } from './typedTarget';

export interface FilterOptions {
  /** Whether to use all nodes if none passes the filter; by default true. */
  preventEmptyResult: boolean;
  [key: string]: unknown;
}

/** Chooses among nodes. The base class accepts them all. */
export class NodesFilter {
  filter(nodes: readonly Node[], _options?: FilterOptions): Node[] {
    return [...nodes];
  }
}

/** Accepts nodes that don't cover an active highlighted one. */
export class NotOverlapsHighlightedNodesFilter extends NodesFilter {
  constructor(private readonly backdropManager: BackdropManager) {
    super();
  }

  override filter(nodes: readonly Node[]): Node[] {
    const highlighted = [...(this.backdropManager.getController()?.getHighlightedNodes() ?? [])];
    const boxes = highlighted
      .filter((node) => node.isValid && node.active)
      .map((node) => node.worldBoundingBox());
    return nodes.filter((node) => {
      const nodeBox = node.worldBoundingBox();
      return !boxes.some((box) => overlap(nodeBox, box));
    });
  }
}

function overlap(a: Rect, b: Rect): boolean {
  const { width, height } = rectIntersection(a, b);
  return width > 0 && height > 0;
}

/** Accepts nodes in which a dialog is shown. */
export class ShownDialogHolderNodesFilter extends NodesFilter {
  override filter(nodes: readonly Node[]): Node[] {
    return nodes.filter((node) => node.getComponentInChildren(DialogComponent)?.node.active);
  }
}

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

/** Finds those targets that pass a filter, such as places where a dialog covers no highlighted node. */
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
    const { type: name, ...filterOptions } =
      typeof target.filter === 'string' ? { type: target.filter } : target.filter;
    const options: FilterOptions = { preventEmptyResult: true, ...filterOptions };
    if (!this._targetResolver) throw new Error("Target resolver wasn't set");
    if (!Object.hasOwn(this._filters, name)) throw new Error(`Unknown filter "${name}"`);
    const nodes = this._targetResolver.resolveTargets(target.targets);
    const chosen = this._filters[name].filter(nodes, options);
    return chosen.length === 0 && options.preventEmptyResult ? nodes : chosen;
  }
}
