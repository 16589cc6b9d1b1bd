import { Component, type ComponentKey } from '@quorvane/tesselix/engine';

export interface ResourceAmount {
  type: number;
  amount: number;
}

interface ResourceChange {
  add?: readonly ResourceAmount[];
  substract?: readonly ResourceAmount[];
}

/** What activating the entity gives and costs. */
export class ModifyResourceComponent extends Component {
  static override readonly KEY: ComponentKey<ModifyResourceComponent> = 'modifyResourceComponent';

  constructor(private readonly _change: ResourceChange = {}) {
    super();
  }

  getAdd(): readonly ResourceAmount[] {
    return this._change.add ?? [];
  }

  getSubstract(): readonly ResourceAmount[] {
    return this._change.substract ?? [];
  }
}

/** Marks an entity that a tap activates. */
export class ActivateOnStateComponent extends Component {
  static override readonly KEY: ComponentKey<ActivateOnStateComponent> = 'activateOnState';
}

export interface EntityData {
  serializable?: boolean;
  /** The visible parts of a balloon: its colour, and perhaps a star. */
  holders?: readonly string[];
  /** On the world: whether a level was already shown in this window. */
  notFirstRun?: boolean;
  [note: string]: unknown;
}

/** Any notes on an entity. They are saved with it unless `serializable` is false. */
export class DataComponent extends Component {
  static override readonly KEY: ComponentKey<DataComponent> = 'data';

  constructor(public data: EntityData = {}) {
    super();
    this._isSaved = data.serializable ?? true;
  }

  private readonly _isSaved: boolean;

  override serialize(): EntityData | null {
    return this._isSaved ? this.data : null;
  }
}
