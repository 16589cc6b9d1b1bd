import { type Entity, MergeComponent } from '@quorvane/tesselix/engine';
import type { MergeItemDefinitions } from '../../../../legacy/components/services/MergeItemDefinition';
import type { DefinedItemsOptions } from './EventInfoRenderDecorator';
import { SimpleRenderDecorator } from './SimpleRenderDecorator';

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
