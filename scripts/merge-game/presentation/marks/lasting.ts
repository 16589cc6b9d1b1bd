// Marks that an item has from the start, or never.

import type { Node } from '@quorvane/stage';
import { type Entity, MergeComponent } from '@quorvane/tesselix/engine';
import { PrefabRenderDecorator, type PrefabRenderDecoratorOptions } from '@quorvane/tesselix/view';
import type { MergeItemDefinitions } from '../../../legacy/components/services/MergeItemDefinition';
import { SimpleEntityViewComponent } from '../items/effects';
import { lockTypeOf } from '../toolkit/itemViews';

/** A mark that some items have from the start and others never. */
abstract class SimpleRenderDecorator extends PrefabRenderDecorator {
  protected abstract _isShown(entity: Entity): boolean;

  protected override _prepareDecorator(_name: string, node: Node, entity: Entity): void {
    const view = node.getComponent(SimpleEntityViewComponent);
    if (this._isShown(entity)) view?.show();
    else view?.hide();
  }
}

/** Marks what has to be fed with other items. */
export class ChargeableRenderDecorator extends SimpleRenderDecorator {
  protected override _isShown(entity: Entity): boolean {
    return ['lockByFuel', 'lockByEntity'].includes(lockTypeOf(entity) ?? '');
  }
}

export interface DefinedItemsOptions extends PrefabRenderDecoratorOptions {
  entitiesConfig: MergeItemDefinitions;
}

/** Marks the items of events that have something to tell. */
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
  /** Kinds of items that never merge, so that the mark would say nothing. */
  entityTypesFilter?: readonly string[];
}

/** Marks the end of a line. */
export class MaxLevelRenderDecorator extends SimpleRenderDecorator {
  private readonly _entitiesConfig: MergeItemDefinitions;
  private readonly _entityTypesFilter: readonly string[];

  constructor({ entitiesConfig, entityTypesFilter = [], ...options }: MaxLevelOptions) {
    super(options);
    this._entitiesConfig = entitiesConfig;
    this._entityTypesFilter = entityTypesFilter;
  }

  protected override _isShown(entity: Entity): boolean {
    const definition = this._entitiesConfig[entity.type];
    if (!definition || entity.getComponent(MergeComponent.KEY)) return false;
    return !this._entityTypesFilter.includes(definition.entityType ?? '');
  }
}
