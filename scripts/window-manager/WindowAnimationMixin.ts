import { globalEvents, Layout, type Node, tween } from '@quorvane/stage';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';

interface Host {
  readonly node: Node;
  playSound(name: string): void;
  /** Whether the window appears and disappears at once, without an animation. */
  _showNoAnimation?: boolean;
}

/** Seconds that a window stays invisible after it was told to show itself. */
export const APPEAR_DELAY = 0.15;

/**
 * Animations that open and close the game's windows. A window root calls these in place of its own `_show`
 * and `_hide`.
 */
export const WindowAnimationMixin = {
  async _show(window: Host): Promise<void> {
    const { node } = window;
    window.playSound('open');
    if (window._showNoAnimation) {
      node.active = true;
      node.scale = 1;
      node.opacity = 255;
      return;
    }
    const appear = tween(node)
      .set({ active: true, scaleX: 1.1, scaleY: 1.1, opacity: 0 })
      .delay(APPEAR_DELAY)
      .call(() => {
        // The window's components have started by now, and may have changed the layout.
        for (const layout of node.getComponentsInChildren(Layout)) layout.refresh();
      })
      .set({ opacity: 255 })
      .to(0.25, { scaleX: 1, scaleY: 1 }, { easing: 'backOut' });
    await appear.start().finished;
  },

  async _hide(window: Host): Promise<void> {
    // For windows that close without a button. If one has just clicked, `soundManager` drops this click.
    globalEvents.emit(InterfaceEvents.PLAY_SOUND, 'buttonClick');
    window.playSound('close');
    const { node } = window;
    if (!window._showNoAnimation) {
      const leave = tween(node).to(0.15, { scaleX: 0.9, scaleY: 0.9, opacity: 0 }, { easing: 'sineIn' });
      await leave.start().finished;
    }
    if (node.isValid) node.active = false;
  },
};
