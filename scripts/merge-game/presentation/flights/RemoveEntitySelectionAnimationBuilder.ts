import type { Component } from '@quorvane/stage';
import type { DestroyRecord, State } from '@quorvane/tesselix/engine';
import {
  AnimationData,
  FunctionAnimation,
  GameActionBuilder,
  type SelectionViewComponent,
} from '@quorvane/tesselix/view';
import type { EntityInfoComponent } from '../../panels/item-info/EntityInfoComponent';

interface HoldingView extends Component {
  resetHolded(): void;
}

export interface RemoveEntitySelectionOptions {
  entityInfoView?: EntityInfoComponent | null;
  cellSelectionView?: SelectionViewComponent | null;
  gridView?: HoldingView | null;
}

/** What the player was looking at is gone. */
export class RemoveEntitySelectionAnimationBuilder extends GameActionBuilder {
  constructor(private readonly _options: RemoveEntitySelectionOptions) {
    super({});
  }

  override build(state: State<readonly Partial<DestroyRecord>[]> | null): AnimationData[][] {
    const shown = this._options.entityInfoView?.getCurrentEntity();
    const isGone = ({ entity }: Partial<DestroyRecord>): boolean =>
      !entity || (shown ? entity.id === shown.id : false);
    return (state?.data ?? [])
      .filter(isGone)
      .flatMap(() => this._forget().map((step) => [new AnimationData(null, new FunctionAnimation(step))]));
  }

  private _forget(): (() => unknown)[] {
    const { entityInfoView: panel, cellSelectionView: marker, gridView: grid } = this._options;
    return [
      ...(panel ? [() => panel.isValid && panel.hideEntityInfo()] : []),
      ...(marker ? [() => marker.isValid && marker.hide()] : []),
      ...(grid ? [() => grid.isValid && grid.resetHolded()] : []),
    ];
  }
}
