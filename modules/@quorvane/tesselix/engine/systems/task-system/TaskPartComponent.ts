import { Component } from '../../components/Component';
import { type ComponentKey, ComponentKeys } from '../../keys';

/** Orders may ask for the entity. A lock that disables this keeps the entity out of their reach. */
export class TaskPartComponent extends Component {
  static override readonly KEY: ComponentKey<TaskPartComponent> = ComponentKeys.taskPart;

  private _isActive = false;
  private _isChanged = false;

  get type(): string {
    return this._entity?.type ?? '';
  }

  /** A shown order asks for it now. */
  get isActive(): boolean {
    return this._isActive;
  }

  get isChanged(): boolean {
    return this._isChanged;
  }

  updateState(isActive: boolean): void {
    this._isChanged = isActive !== this._isActive;
    this._isActive = isActive;
  }
}
