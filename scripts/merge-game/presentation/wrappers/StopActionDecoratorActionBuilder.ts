import type { Node } from '@quorvane/stage';
import type { CellRecord, State } from '@quorvane/tesselix/engine';
import { type AnimationData, GameActionBuilder } from '@quorvane/tesselix/view';
import { ActionAnimationController } from '../toolkit/ActionAnimationController';
import { itemNode } from '../toolkit/itemViews';

export interface StopActionOptions {
  /** Flights to stop; without a list, all of them. */
  actionTags?: readonly number[] | null;
  /** Returns the nodes whose flights are stopped. By default, that is the node of the state's item. */
  getNodesFromState?: (state: State | null) => readonly (Node | null | undefined)[];
}

/** Cuts the flights of an item short before something else moves it. */
export class StopActionDecoratorActionBuilder extends GameActionBuilder {
  private readonly _actionTags: readonly number[] | null;
  private readonly _getNodesFromState: NonNullable<StopActionOptions['getNodesFromState']>;

  constructor(
    private readonly _builder: GameActionBuilder,
    { actionTags = null, getNodesFromState }: StopActionOptions = {},
  ) {
    super();
    this._actionTags = actionTags;
    this._getNodesFromState = getNodesFromState ?? ((state) => this._getNodes(state));
  }

  override build(state: State | null): AnimationData[][] {
    for (const node of this._getNodesFromState(state)) {
      if (node?.isValid) node.getComponent(ActionAnimationController)?.stopActions(this._actionTags);
    }
    return this._builder.build(state);
  }

  protected _getNodes(state: State | null): readonly (Node | null)[] {
    const { cell, entity } = (state?.data ?? {}) as Partial<CellRecord>;
    return cell && entity ? [itemNode(entity)] : [];
  }
}
