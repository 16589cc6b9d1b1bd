import type { Getter } from '@quorvane/corebits';
import { type LayoutOptions, WindowLayoutComponent } from '@quorvane/playrig';
import { component, type Node, tween } from '@quorvane/stage';
import type { TextKey } from '#assets/locales/TextKey';
import type { LocalisedLabel } from '#scripts/common/LocalisedLabel';

export interface HintOptions extends LayoutOptions {
  title?: TextKey;
  parentNodeGetter?: Getter<Node>;
}

const FADE_SECONDS = 3;

/** A few words that fade away. Not used yet. */
@component('HintWindowLayoutComponent')
export class HintWindowLayoutComponent extends WindowLayoutComponent {
  _label: LocalisedLabel | null = null;

  override initialize({ title, parentNodeGetter }: HintOptions = {}): void {
    if (parentNodeGetter) this.node.setParent(parentNodeGetter.get());
    if (title) this._label?.setString(title);
    tween(this.node).to(FADE_SECONDS, { opacity: 0 }).removeSelf(true).start();
  }
}
