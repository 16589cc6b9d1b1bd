import { WindowLayoutComponent } from '@quorvane/playrig';
import { component, reportError, type Vec2 } from '@quorvane/stage';
import type { CharacterSpriteViewComponent } from '../../components/characters/CharacterSpriteViewComponent';

export interface CharacterContent {
  /** A number from `dialogCharacters`. */
  character?: number;
  /** The mood, such as "happy", for which the character has a picture. */
  emotion?: string;
  position?: Vec2;
  scale?: number;
}

/** The picture of a character in some mood. */
@component('CharacterLayoutComponent')
export class CharacterLayoutComponent extends WindowLayoutComponent {
  _characterView: CharacterSpriteViewComponent | null = null;

  get characterView(): CharacterSpriteViewComponent | null {
    return this._characterView;
  }

  override setContent(content: CharacterContent): void {
    this.#show(content).catch(reportError);
  }

  toggle(active: boolean): void {
    if (this._characterView) this._characterView.node.active = active;
  }

  async #show({ character, emotion, position, scale }: CharacterContent): Promise<void> {
    const view = this._characterView;
    if (character === undefined || !emotion) {
      view?.reset();
      return;
    }
    await view?.setCharacter(character, emotion);
    if (!view?.isValid) return;
    if (position) view.node.position = position;
    if (scale) view.node.scale = scale;
  }
}
