import { Action, type ActionOptions } from '@quorvane/playrig';
import type { Node } from '@quorvane/stage';
import type { TopNodeLayoutManager } from '#scripts/window-manager/TopNodeLayoutManager';

export interface MoveNodeToTopLayoutOptions extends ActionOptions {
  topNodeLayoutManager: Pick<TopNodeLayoutManager, 'controller'>;
  target: Node;
  /** Nothing behind it can be touched. */
  disableBackInteraction?: boolean;
  /** All else is dimmed. */
  showHighlight?: boolean;
}

/** Lifts a node above everything else. */
export class MoveNodeToTopLayout extends Action {
  private readonly options: MoveNodeToTopLayoutOptions;

  constructor(options: MoveNodeToTopLayoutOptions) {
    super();
    this.options = options;
  }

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
