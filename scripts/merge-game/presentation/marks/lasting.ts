// Marks that an item either has from the start or never gets.

import type { Node } from '@quorvane/stage';
import { type Entity, MergeComponent } from '@quorvane/tesselix/engine';
import { PrefabRenderDecorator, type PrefabRenderDecoratorOptions } from '@quorvane/tesselix/view';
import type { MergeItemDefinitions } from '#scripts/legacy/components/services/MergeItemDefinition';
import { SimpleEntityViewComponent } from '../items/effects';
import { lockTypeOf } from '../toolkit/itemViews';

abstract class SimpleRenderDecorator extends PrefabRenderDecorator {
  protected abstract _isShown(entity: Entity): boolean;

  protected override _prepareDecorator(_name: string, node: Node, entity: Entity): void {
    const view = node.getComponent(SimpleEntityViewComponent);
    if (this._isShown(entity)) view?.show();
    else view?.hide();
  }
}

/** Marks items that have to be fed with others. */
export class ChargeableRenderDecorator extends SimpleRenderDecorator {
  protected override _isShown(entity: Entity): boolean {
    return ['lockByFuel', 'lockByEntity'].includes(lockTypeOf(entity) ?? '');
  }
}

export interface DefinedItemsOptions extends PrefabRenderDecoratorOptions {
  entitiesConfig: MergeItemDefinitions;
}

/** Marks event items for which there is more information. */
export class EventInfoRenderDecorator extends SimpleRenderDecorator {
  private readonly _entitiesConfig: MergeItemDefinitions;

  constructor({ entitiesConfig, ...options }: DefinedItemsOptions) {
    super(options);
    this._entitiesConfig = entitiesConfig;
  }

  protected override _isShown({ type }: Entity): boolean {
    return this._entitiesConfig[type]?.['hasEventInfoDecorator'] === true;
  }
}

export interface MaxLevelOptions extends DefinedItemsOptions {
  /** Items with one of these as `entityType` never merge, so that the mark would tell nothing. */
  entityTypeFilter?: readonly string[];
}

/** Marks the last item of a line. */
export class MaxLevelRenderDecorator extends SimpleRenderDecorator {
  private readonly _entitiesConfig: MergeItemDefinitions;
  private readonly _entityTypeFilter: readonly string[];

  constructor({ entitiesConfig, entityTypeFilter = [], ...options }: MaxLevelOptions) {
    super(options);
    this._entitiesConfig = entitiesConfig;
    this._entityTypeFilter = entityTypeFilter;
  }

  protected override _isShown(entity: Entity): boolean {
    const definition = this._entitiesConfig[entity.type];
    if (!definition || entity.getComponent(MergeComponent.KEY)) return false;
    return !this._entityTypeFilter.includes(definition.entityType ?? '');
  }
}
