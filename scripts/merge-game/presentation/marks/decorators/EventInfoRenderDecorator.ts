import type { Entity } from '@quorvane/tesselix/engine';
import type { PrefabRenderDecoratorOptions } from '@quorvane/tesselix/view';
import type { MergeItemDefinitions } from '../../../../legacy/components/services/MergeItemDefinition';
import { SimpleRenderDecorator } from './SimpleRenderDecorator';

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
