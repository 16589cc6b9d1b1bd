// Resources on their way from the board to the player.

import {
  type CellRecord,
  type Component,
  type ComponentKey,
  ComponentKeys,
  type CostComponent,
  type ResourceAmount,
  type State,
} from '../../engine';
import type { RewardCreator, RewardResource } from '../creators';
import { AnimationData, GameActionBuilder, type GameActionBuilderOptions } from '../game-actions';
import { viewNodeOf } from '../grid';

const RESOURCE: ComponentKey<Component & ResourceAmount> = ComponentKeys.resource;

export interface RewardAnimationBuilderOptions extends GameActionBuilderOptions {
  animationCreator: RewardCreator;
}

type RewardRecord = Partial<CellRecord>;

/** Lets the resources of entities fly from their cells to the player. */
export class RewardAnimationBuilder extends GameActionBuilder {
  protected readonly _animationCreator: RewardCreator;

  constructor(options: RewardAnimationBuilderOptions) {
    super(options);
    this._animationCreator = options.animationCreator;
  }

  override build(state: State<RewardRecord | readonly RewardRecord[]> | null): AnimationData[][] {
    const resources = this._getResources(state?.data ?? []);
    return [[new AnimationData(null, this._animationCreator.create({ resources }))]];
  }

  protected _getResources(data: RewardRecord | readonly RewardRecord[]): RewardResource[] {
    return [data].flat().flatMap((record) => this._getResource(record) ?? []);
  }

  protected _getResource({ cell, entity }: RewardRecord): RewardResource | null {
    const resource = entity?.getEnabledComponent(RESOURCE);
    if (!cell || !entity || !resource) return null;
    const { type, amount } = resource;
    return { type, amount, source: viewNodeOf(cell), entity, entityNode: viewNodeOf(entity) };
  }
}

const SALE: ComponentKey<CostComponent> = ComponentKeys.sale;

/** Shows what the player got for a sold item. */
export class RewardSaleAnimationBuilder extends RewardAnimationBuilder {
  protected override _getResource({ cell, entity }: Partial<CellRecord>): RewardResource | null {
    const sale = entity?.getEnabledComponent(SALE);
    if (!cell || !sale) return null;
    return { type: sale.resource, amount: sale.cost, source: viewNodeOf(cell) };
  }
}
