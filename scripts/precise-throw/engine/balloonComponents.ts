import { Component, type ComponentKey } from '@quorvane/tesselix/engine';

export interface ResourceAmount {
  type: number;
  amount: number;
}

interface ResourceChange {
  add?: readonly ResourceAmount[];
  substract?: readonly ResourceAmount[];
}

/** What its activation gives and costs. */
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

/** A tap activates the entity. */
export class ActivateOnStateComponent extends Component {
  static override readonly KEY: ComponentKey<ActivateOnStateComponent> = 'activateOnState';
}

export interface EntityData {
  serializable?: boolean;
  /** Which parts of a balloon are seen: its colour, and perhaps a star. */
  holders?: readonly string[];
  /** Of the world: a level was already shown in this window. */
  notFirstRun?: boolean;
}

/** Free notes on an entity. They are kept with it unless it says otherwise. */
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
