// Taps on entities.

import { Component } from '../../components/Component';
import type { Cell } from '../../entities/Cell';
import type { World } from '../../entities/World';
import { type ComponentKey, ComponentKeys, type StateKey, type SystemKey, SystemKeys } from '../../keys';
import type { CellRecord } from '../../models/records';
import { Input } from '../input-system/Input';
import { RawInputHandler } from '../input-system/InputSystem';
import { PipelineProcessSystem } from '../pipeline-system/PipelineSystem';

/** The entity reacts to taps. */
export class TapComponent extends Component {
  static override readonly KEY: ComponentKey<TapComponent> = ComponentKeys.tap;
}

/** Turns a tap on a cell into a tap on the entity in it. */
export class TapSystem extends PipelineProcessSystem {
  static readonly KEY: SystemKey<TapSystem> = SystemKeys.TapSystem.KEY;
  static readonly STATE_DO_TAP: StateKey<{ cell: Cell }> = SystemKeys.TapSystem.STATE_DO_TAP;
  static readonly STATE_TAP: StateKey<CellRecord> = SystemKeys.TapSystem.STATE_TAP;

  constructor(private readonly _world: World) {
    super();
  }

  override process(): boolean {
    const cell = this._world.getState(TapSystem.STATE_DO_TAP)?.data?.cell;
    const entity = cell?.getEntity();
    if (cell && entity?.hasEnabledComponent(TapComponent.KEY)) {
      this._world.setState(TapSystem.STATE_TAP, { cell, entity });
    }
    return false;
  }
}

export interface TapInputOptions {
  /** If true, a tap is a touch after another touch of the cell; otherwise, a touch after any input there. */
  strict?: boolean;
  /** Whether a tap consumes the input. If not, a third touch in a row is a tap, too. */
  handleInput?: boolean;
}

/** The first touch selects, the second one taps. */
export class TapInputHandler extends RawInputHandler {
  private readonly _strict: boolean;
  private readonly _handleInput: boolean;

  constructor({ strict = true, handleInput = true }: TapInputOptions = {}) {
    super();
    this._strict = strict;
    this._handleInput = handleInput;
  }

  override handle(current: Input, previous: Input | null, world: World): boolean {
    return super.handle(current, previous, world) && this._handleInput;
  }

  protected override _checkInput(current: Input, previous: Input | null): boolean {
    const cell = this._getCell(current);
    if (!cell || !previous || cell !== this._getCell(previous)) return false;
    return this._strict ? super._checkInput(current, previous) : current.type === Input.TYPE_RAW;
  }

  protected override _doHandle(cell: Cell, _previousCell: Cell | null, world: World): void {
    world.setState(TapSystem.STATE_DO_TAP, { cell });
  }
}
