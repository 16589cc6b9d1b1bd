import { Inject } from '@quorvane/corebits';
import type { BackdropController, BackdropManager } from '@quorvane/playrig';
import { type BlockInput, Component, component, globalEvents, type Node } from '@quorvane/stage';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import type { TopNodeLayout, TopNodeLayoutManager } from './TopNodeLayoutManager';

/** The layer above everything else, with a backdrop of its own. */
@component('TopNodeLayoutController', { menu: 'Ruzid/Components/Interface/TopNodeLayoutController' })
export class TopNodeLayoutController extends Component implements TopNodeLayout {
  _backdropController: BackdropController | null = null;
  _blockInputEvents: BlockInput | null = null;
  /** Parent of the nodes that are moved here. */
  _childRoot: Node | null = null;
  @Inject('TopLayoutBackdropManager') private readonly _backdropManager!: BackdropManager;
  @Inject('TopNodeLayoutManager') private readonly _topNodeLayoutManager!: TopNodeLayoutManager;

  override onLoad(): void {
    if (this._blockInputEvents) this._blockInputEvents.enabled = false;
    if (this._backdropController) this._backdropManager.setController(this._backdropController);
    this._topNodeLayoutManager.setController(this);
  }

  updateNodeParent(node: Node): void {
    node.setParent(this._childRoot ?? this.node);
    // A scene that is being left lets nothing in it take touches, not even a window that is still appearing.
    node.resumeInput(true);
  }

  /** Only the first `fadeIn` has an effect: the backdrop stays dark, and is just switched on and off. */
  async enableBackdrop(node: Node, enabled: boolean): Promise<void> {
    const backdrop = this._backdropManager;
    if (!enabled) {
      backdrop.disable();
      backdrop.unhighlight(node);
      return;
    }
    backdrop.enable();
    await backdrop.fadeIn(0);
    backdrop.highlight(node);
  }

  /** Hot keys are disabled together with touches, because they belong to what is below. */
  enableBlockInputEvents(enabled: boolean): void {
    if (this._blockInputEvents) this._blockInputEvents.enabled = enabled;
    globalEvents.emit(InterfaceEvents.HOT_KEYS_DISABLED, enabled);
  }
}
