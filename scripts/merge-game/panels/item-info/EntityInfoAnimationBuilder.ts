import { Input, type InputState, type InputType, type State } from '@quorvane/tesselix/engine';
import { AnimationData, FunctionAnimation, GameActionBuilder } from '@quorvane/tesselix/view';
import type { EntityInfoComponent } from './EntityInfoComponent';

/** Makes the panel show what the player touched last. */
export class EntityInfoAnimationBuilder extends GameActionBuilder {
  constructor(
    private readonly _panel: EntityInfoComponent,
    private readonly _inputTypes: readonly InputType[],
  ) {
    super();
  }

  override build(state: State<Partial<InputState>> | null): AnimationData[][] {
    const input = state?.data?.input?.currentInput;
    if (!input || !this._inputTypes.includes(input.type)) return [[]];
    // A quick finger is already over the next item when the drag begins.
    const cell = (input.type === Input.TYPE_DRAG_START && input.data.startCell) || input.data.cell;
    if (!cell)
      return [
        [
          new AnimationData(
            null,
            this._ifPanelExists(() => this._panel.hideEntityInfo()),
          ),
        ],
      ];
    const entity = cell.getEntity();
    const show = this._ifPanelExists(() => this._panel.showEntityInfo(entity, cell));
    return [[new AnimationData(entity, show)]];
  }

  private _ifPanelExists(act: () => void): FunctionAnimation {
    return new FunctionAnimation(() => this._panel.isValid && act());
  }
}
