import { ScenarioTargetResolver, type WindowManager } from '@quorvane/playrig';
import type { Node } from '@quorvane/stage';
import { isTargetOf } from './isTargetOf';

/** Knows the window in front. */
export class CurrentWindowTargetResolver extends ScenarioTargetResolver {
  constructor(private readonly _windowManager: Pick<WindowManager, 'getCurrentWindow'>) {
    super();
  }

  override resolveTarget(target: unknown): Node[] {
    const window = isTargetOf(target, 'currentWindow') && this._windowManager.getCurrentWindow();
    return window ? [window.node] : super.resolveTarget(target);
  }
}
