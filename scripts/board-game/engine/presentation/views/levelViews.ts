import { component, type Node } from '@quorvane/stage';
import { ViewComponent } from '@quorvane/tesselix/view';

/** Shows how far a building has risen. */
export abstract class LevelViewComponent extends ViewComponent {
  /** By level. The first one, for 0, stands for a building that isn't there yet. */
  _nodes: Node[] = [];

  abstract setLevel(level: number): void;
}

/** Shows a different node for each level. */
@component('StagesLevelViewComponent', { menu: 'BoardGame/StagesLevelViewComponent' })
export class StagesLevelViewComponent extends LevelViewComponent {
  setLevel(level: number): void {
    for (const [index, node] of this._nodes.entries()) node.active = index === level;
  }
}

/** Shows one more node with each level. */
@component('StarsLevelViewComponent', { menu: 'BoardGame/StarsLevelViewComponent' })
export class StarsLevelViewComponent extends LevelViewComponent {
  setLevel(level: number): void {
    for (const [index, node] of this._nodes.entries()) node.active = index <= level;
  }
}
