import { Component, type ComponentKey, type Entity } from '@quorvane/tesselix/engine';

/** The world's list of items that are dimmed while something is dragged that they can't take. */
export class MergeBoosterBlackoutAnimationDataComponent extends Component {
  static override readonly KEY: ComponentKey<MergeBoosterBlackoutAnimationDataComponent> =
    'mergeBoosterBlackoutAnimationData';

  private _blackoutEntities: Entity[] = [];

  get blackoutEntities(): readonly Entity[] {
    return this._blackoutEntities;
  }

  addEntity(entity: Entity): void {
    this._blackoutEntities.push(entity);
  }

  /** Views may still hold the former list. */
  clean(): void {
    this._blackoutEntities = [];
  }
}
