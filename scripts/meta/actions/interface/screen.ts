// Actions that show or hide parts of the screen, and block touches.

import { Action, type ActionOptions, type BackdropManager } from '@quorvane/playrig';
import { globalEvents, type Node } from '@quorvane/stage';
import { GameEvents } from '#scripts/common/GameEvents';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import type { TopNodeLayoutManager } from '#scripts/window-manager/TopNodeLayoutManager';
import type { VisibleComponent } from '../../components/interface/VisibleComponent';

export interface BlockUserInputActionOptions extends ActionOptions {
  block: boolean;
}

/** Blocks touches in the scene, or allows them again. */
export class BlockUserInputAction extends Action<BlockUserInputActionOptions> {
  override async run(): Promise<void> {
    globalEvents.emit(GameEvents.BLOCK_USER_INPUT, this.options.block);
  }
}

export interface ToggleVisibleActionOptions extends ActionOptions {
  componentResolver: { resolve(): Pick<VisibleComponent, 'show' | 'hide'> };
  animate?: boolean;
  /** True to show; otherwise the component is hidden. */
  value?: boolean;
}

/** Shows or hides a component of the scene, and then runs the slot `done`. Not used yet. */
export class ToggleVisibleAction extends Action<ToggleVisibleActionOptions> {
  static readonly CALLER_DONE = 'done';

  override async run(): Promise<void> {
    const { componentResolver, animate = false, value } = this.options;
    const component = componentResolver.resolve();
    await (value ? component.show(animate) : component.hide(animate));
    await this.caller?.run(ToggleVisibleAction.CALLER_DONE);
  }
}

export interface MoveNodeToTopLayoutOptions extends ActionOptions {
  topNodeLayoutManager: Pick<TopNodeLayoutManager, 'controller'>;
  target: Node;
  /** Nothing behind it can be touched. */
  disableBackInteraction?: boolean;
  /** All else is dimmed. */
  showHighlight?: boolean;
}

/** Lifts a node above everything else. */
export class MoveNodeToTopLayout extends Action<MoveNodeToTopLayoutOptions> {
  /** Has no slots. */
  override readonly caller = null;

  override async run(): Promise<void> {
    const { topNodeLayoutManager, target } = this.options;
    const { disableBackInteraction = false, showHighlight = false } = this.options;
    const { controller } = topNodeLayoutManager;
    if (!controller) return;
    controller.updateNodeParent(target);
    controller.enableBlockInputEvents(disableBackInteraction);
    await controller.enableBackdrop(target, showHighlight);
  }
}

export interface TurnOffHighlightActionOptions extends ActionOptions {
  backdropManager: Pick<BackdropManager, 'stashHighlight'>;
}

/** Removes the highlight, so that nothing is drawn above the backdrop any more. Not used yet. */
export class TurnOffHighlightAction extends Action<TurnOffHighlightActionOptions> {
  override async run(): Promise<void> {
    globalEvents.emit(InterfaceEvents.HIGHLIGHT, false);
    this.options.backdropManager.stashHighlight();
  }
}
