import type { Getter } from '@quorvane/corebits';
import { Action, type ActionOptions } from '@quorvane/playrig';
import { instantiateFrom, type Node, type Prefab } from '@quorvane/stage';
import type { TextKey } from '#assets/locales/TextKey';
import { HintWindowLayoutComponent } from '../../windows/common/HintWindowLayoutComponent';

export interface ShowHintOverScreenActionOptions extends ActionOptions {
  title: TextKey;
  prefab: Prefab | string;
  parentNodeGetter: Getter<Node>;
}

/** Shows a few words over the screen, unless another hint is still there. Not used yet. */
export class ShowHintOverScreenAction extends Action<ShowHintOverScreenActionOptions> {
  private static hint: HintWindowLayoutComponent | null = null;

  override async run(): Promise<void> {
    if (ShowHintOverScreenAction.hint?.isValid) return;
    const { prefab, title, parentNodeGetter } = this.options;
    const hint = instantiateFrom(prefab).getComponent(HintWindowLayoutComponent);
    ShowHintOverScreenAction.hint = hint;
    hint?.initialize({ title, parentNodeGetter });
  }
}
