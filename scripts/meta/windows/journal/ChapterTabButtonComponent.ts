import { component, type Node, NodeEvent } from '@quorvane/stage';
import { refuse } from '#scripts/common/refuse';
import type { GrayscaleButtonComponent } from '../../components/GrayscaleButtonComponent';
import { TabButtonComponent } from '../common/TabButtonComponent';

export interface ChapterTabOptions {
  locked: boolean;
}

/** Opens a chapter, once the player has come that far. */
@component('ChapterTabButtonComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/Journal/ChapterTabButtonComponent',
})
export class ChapterTabButtonComponent extends TabButtonComponent {
  _lockedIcon: Node | null = null;
  _grayscaleComponent: GrayscaleButtonComponent | null = null;

  override onEnable(): void {
    this.node.on(NodeEvent.TOUCH_END, this.#explain, this);
  }

  override onDisable(): void {
    this.node.off(NodeEvent.TOUCH_END, this.#explain, this);
  }

  protected override _update(): void {
    super._update();
    const options = this._tabOptions as ChapterTabOptions | null;
    if (!options) return;
    const { locked } = options;
    if (this._grayscaleComponent) this._grayscaleComponent.grayscale = locked;
    if (this._lockedIcon) this._lockedIcon.active = locked;
    this.interactable = !locked;
  }

  #explain(): void {
    if ((this._tabOptions as ChapterTabOptions | null)?.locked) refuse(this.node, 'journalChapterLocked');
  }
}
