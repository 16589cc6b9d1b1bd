import type { Vec2 } from '@quorvane/stage';
import type { InputComponent, InputState, InputType, State } from '../../engine';
import { FunctionAnimation } from '../animations';
import type { SelectionViewComponent } from '../entity-views';
import { AnimationData, GameActionBuilder } from '../game-actions';
import { viewNodeOf } from '../grid';

export interface SelectionAnimationOptions {
  /** Also marks what an input was about that somebody consumed. */
  permanent?: boolean;
  inputTypes?: readonly InputType[];
}

/** Keeps the marker on the item that the player touched last. */
export class SelectionAnimationBuilder extends GameActionBuilder {
  private readonly _permanent: boolean;
  private readonly _inputTypes: readonly InputType[];

  constructor(
    private readonly _view: SelectionViewComponent,
    { permanent = false, inputTypes = ['raw'] }: SelectionAnimationOptions = {},
  ) {
    super({});
    this._permanent = permanent;
    this._inputTypes = inputTypes;
  }

  override build(state: State<Partial<InputState>> | null): AnimationData[][] {
    const input = state?.data?.input;
    const point = input && (this._permanent || !input.isHandled) ? this._findPoint(input) : null;
    if (!point) {
      this._view.hide();
      return [[]];
    }
    return [[new AnimationData(null, new FunctionAnimation(() => this._view.show(point)))]];
  }

  /** The middle of the selected cell on the screen. */
  private _findPoint({ currentInput }: InputComponent): Vec2 | null {
    const cell = currentInput && this._inputTypes.includes(currentInput.type) ? currentInput.data.cell : null;
    const node = cell?.isFill ? viewNodeOf(cell) : null;
    return node?.parent?.toWorld(node.position) ?? null;
  }
}
