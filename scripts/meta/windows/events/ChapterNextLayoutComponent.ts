import { WindowLayoutComponent } from '@quorvane/playrig';
import { type Button, component, type Node, tween } from '@quorvane/stage';
import type { LocalisedLabel } from '#scripts/common/LocalisedLabel';
import { closeOnTouch } from './closeOnTouch';

/** The window is only shown after the first chapter. */
const CHAPTER = 2;
/** Seconds. */
const FADE = 1.5;

/** Announces the next chapter of the story. The parts of the page appear one after another. */
@component('ChapterNextLayoutComponent', { menu: 'Ruzid/Common/Windows/Layouts/ChapterNextLayoutComponent' })
export class ChapterNextLayoutComponent extends WindowLayoutComponent {
  _headerTitle: Node | null = null;
  _button: Button | null = null;
  _nodeAnimShow: Node[] = [];

  override onLoad(): void {
    this.showNodeQueue();
    const labels = this._headerTitle?.getComponentsInChildren<LocalisedLabel>('languageTranslator') ?? [];
    for (const label of labels) label.setString('Chapter', [CHAPTER]);
    closeOnTouch(this, this._button);
  }

  showNodeQueue(): void {
    for (const [seconds, node] of this._nodeAnimShow.entries()) {
      node.opacity = 0;
      tween(node).delay(seconds).to(FADE, { opacity: 255 }).start();
    }
  }
}
