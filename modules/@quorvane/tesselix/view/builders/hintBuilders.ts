// What the board tells the player: the selection, hints and messages.

import { Component, type Node, vec2 } from '@quorvane/stage';
import type { InputComponent, InputState, InputType, MergeHelpRecord, State } from '../../engine';
import { FunctionAnimation } from '../animations';
import type { SelectionViewComponent } from '../entity-views';
import { AnimationData, GameActionBuilder } from '../game-actions';
import { viewNodeOf } from '../grid';

export interface SelectionAnimationOptions {
  /** Also marks the item of an input that has been consumed. */
  permanent?: boolean;
  /** Inputs that mark their item. By default, only touches do. */
  inputTypes?: readonly InputType[];
}

/** Marks the item of the latest input. If the input was consumed or has no item, hides the marker. */
export class SelectionAnimationBuilder extends GameActionBuilder {
  private readonly _permanent: boolean;
  private readonly _inputTypes: readonly InputType[];

  constructor(
    private readonly _view: SelectionViewComponent,
    { permanent = false, inputTypes = ['raw'] }: SelectionAnimationOptions = {},
  ) {
    super();
    this._permanent = permanent;
    this._inputTypes = inputTypes;
  }

  override build(state: State<Partial<InputState>> | null): AnimationData[][] {
    const input = state?.data?.input;
    const place = input && (this._permanent || !input.isHandled) ? this._findPlace(input) : null;
    if (!place) {
      this._view.hide();
      return [[]];
    }
    // The board may move before the marker appears, as when the phone is turned.
    const mark = (): Promise<void> => this._view.show(place.toWorld(vec2(0, 0)));
    return [[new AnimationData(null, new FunctionAnimation(mark))]];
  }

  /** Returns the view of the touched item's cell, or null if there is nothing to mark. */
  private _findPlace({ currentInput }: InputComponent): Node | null {
    const cell = currentInput && this._inputTypes.includes(currentInput.type) ? currentInput.data.cell : null;
    return cell?.isFill ? viewNodeOf(cell) : null;
  }
}

/** Leaves each hint to the builder under the key of the strategy that gave it. */
export class MergeHelpAnimationBuilder extends GameActionBuilder {
  constructor(private readonly _builders: Readonly<Record<string, GameActionBuilder>> = {}) {
    super();
  }

  override build(state: State<MergeHelpRecord | null> | null): AnimationData[][] {
    const builder = state?.data && this._builders[state.data.key];
    return builder ? builder.build(state) : [];
  }
}

/** Shows short messages about the board. */
export abstract class PopUpMessageComponent extends Component {
  /** `message` is the key of a text, `type` says where it is shown. The result is ignored. */
  abstract show(message: string, type: string, data?: unknown): unknown;
}

interface PopUpMessageRecord {
  readonly message: string;
  readonly type: string;
  readonly data?: unknown;
}

/** Shows messages at once; nothing waits for them. */
export class PopUpMessageAnimationBuilder extends GameActionBuilder {
  constructor(private readonly _view: PopUpMessageComponent) {
    super();
  }

  override build(state: State<readonly PopUpMessageRecord[]> | null): AnimationData[][] {
    for (const { message, type, data } of state?.data ?? []) this._view.show(message, type, data);
    return [];
  }
}
