import type { Cell, CellRecord, Entity, State } from '@quorvane/tesselix/engine';
import {
  AnimationData,
  FunctionAnimation,
  GameActionBuilder,
  type SelectionViewComponent,
  viewNodeOf,
} from '@quorvane/tesselix/view';
import type { EntityInfoComponent } from '../../panels/item-info/EntityInfoComponent';

export interface EntitySelectionOptions {
  entityInfoView?: EntityInfoComponent | null;
  cellSelectionView?: SelectionViewComponent | null;
}

/** Puts the panel and the marker on a cell, or away from an empty one. */
export class EntitySelectionAnimationBuilder extends GameActionBuilder {
  constructor(private readonly _options: EntitySelectionOptions) {
    super({});
  }

  override build(state: State<readonly Partial<CellRecord>[]> | null): AnimationData[][] {
    return (state?.data ?? []).flatMap(({ cell, entity }) => {
      const steps = entity ? this._select(entity, cell) : this._deselect();
      return steps.map((step) => [new AnimationData(entity, new FunctionAnimation(step))]);
    });
  }

  private _select(entity: Entity, cell: Cell | undefined): (() => unknown)[] {
    const { entityInfoView: panel, cellSelectionView: marker } = this._options;
    const steps: (() => unknown)[] = [];
    if (panel && cell) steps.push(() => panel.isValid && panel.showEntityInfo(entity, cell));
    const node = cell && viewNodeOf(cell);
    if (marker && node) {
      const place = node.toWorld({ x: 0, y: 0 });
      steps.push(() => marker.isValid && marker.show(place));
    }
    return steps;
  }

  private _deselect(): (() => unknown)[] {
    const { entityInfoView: panel, cellSelectionView: marker } = this._options;
    return [() => panel?.isValid && panel.hideEntityInfo(), () => marker?.isValid && marker.hide()];
  }
}
