import type { Node } from '@quorvane/stage';
import type { Entity, Grid, State } from '@quorvane/tesselix/engine';
import {
  EntityRenderDecorator,
  type EntityRenderer,
  type GridViewComponent,
  Renderer,
  viewNodeOf,
} from '@quorvane/tesselix/view';
import { DataComponent } from '../engine/balloonComponents';
import type { ShownProgress } from '../engine/milestoneRules';
import { partOf } from './balloonParts';
import type { ProgressBarViewComponent } from './ProgressBarViewComponent';

/** Shows a state in several ways, one after the other. */
export class CompositeRenderer extends Renderer {
  constructor(private readonly _renderers: readonly Renderer[]) {
    super();
  }

  override render(state: State): void {
    for (const renderer of this._renderers) renderer.render(state);
  }
}

/** Scales boards of all sizes to the width of their background. */
export class GridScaleRenderer extends Renderer {
  constructor(
    private readonly _gridView: GridViewComponent,
    private readonly _background: Node,
  ) {
    super();
  }

  override render({ data: grid }: State<Grid>): void {
    const width = viewNodeOf(grid.getCell(0, 0))?.width;
    if (width) this._gridView.node.scale = this._background.width / (grid.cols * width);
  }
}

export class ProgressBarRenderer extends Renderer {
  constructor(
    private readonly _view: ProgressBarViewComponent,
    private readonly _entityRenderer: EntityRenderer,
  ) {
    super();
  }

  override render({ data }: State<ShownProgress>): void {
    const { entities, currentLevel, levelsAmount } = data;
    this._view.init(currentLevel, levelsAmount);
    for (const milestone of entities) {
      this._view.addMilestone(milestone, this._entityRenderer, entities.length);
    }
  }
}

/** Shows the parts that an entity's data names, such as the colour of a balloon. */
export class EntityDataHoldersActivationDecorator extends EntityRenderDecorator {
  override decorate(_name: string, entity: Entity, _node: Node): void {
    for (const key of entity.getComponent(DataComponent.KEY)?.data.holders ?? []) {
      const part = partOf(entity, key);
      if (part) part.active = true;
    }
  }
}
