import { globalEvents, globals } from '@quorvane/stage';
import { ask } from '#scripts/common/ask';
import { GameFlags } from '#scripts/common/GameFlags';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { service } from '#scripts/common/services';
import type { HideRequest, ShowRequest } from '../interface/HudRequest';

/** `silent`, so that what was in sight before comes back later. */
const STORY_OPTIONS = { force: true, silent: true };

/** Ends when everything has come to rest. */
export const hideHud = (): Promise<void> =>
  ask(InterfaceEvents.HIDE, (onEnd) => [{ ...STORY_OPTIONS, onEnd }]);

export const restoreHud = (): Promise<void> =>
  ask(InterfaceEvents.SHOW, (onEnd) => [{ ...STORY_OPTIONS, showPreviousItems: true, onEnd }]);

/** A window that is still open, or closing, would bring the interface back over the dialog. */
export function keepHudHidden(): void {
  if (globals[GameFlags.WINDOW_IS_OPEN]) service('WindowsHelper').lockInterfaceShowing();
}

/** Shows nothing of the interface but these items, even in the middle of a dialog. */
export const showOnly = (...items: string[]): Promise<void> =>
  ask(InterfaceEvents.SHOW, (onEnd) => [{ ...STORY_OPTIONS, items, hideOther: true, onEnd }]);

/**
 * Shows or hides the interface for code outside this folder, which calls it through `tutorialMetaHelper`.
 * In a scene without an interface, `onEnd` is called at once.
 */
export function showInterface(isShown: boolean, options: ShowRequest = {}): void {
  const request: HideRequest | ShowRequest = { ...STORY_OPTIONS, ...options };
  const event = isShown ? InterfaceEvents.SHOW : InterfaceEvents.HIDE;
  if (globalEvents.hasListener(event)) globalEvents.emit(event, request);
  else request.onEnd?.();
}
