import { Component, component, reportError, type Sprite, type SpriteFrame } from '@quorvane/stage';
import { AssetsManagerCharactersStrategy } from '#scripts/assets-manager/strategies/AssetsManagerCharactersStrategy';
import { sheetsComplete } from '#scripts/common/picturesReady';
import { service } from '#scripts/common/services';
import { dialogCharacters } from '#scripts/configs/general/dialogCharacters';

/** A character's number; an empty string is nobody. */
type Character = number | '';

/** The layers of a bust besides its face. Their files are named as if they were emotions. */
export type BustLayer = 'body' | 'blink' | 'talk1' | 'talk2';

const isCharacterSet = (character: Character, emotion: string): character is number =>
  character !== '' && emotion !== '';

export function loadBustPicture(
  character: number,
  emotion: string | BustLayer,
): Promise<SpriteFrame | undefined> {
  const { KEY: strategy, TYPE_SPRITE: type } = AssetsManagerCharactersStrategy;
  return service('AssetsManager').loadAsset<SpriteFrame>({
    strategy,
    options: { type, character, emotion },
  });
}

/** The bust of a character in some mood. */
@component('CharacterSpriteViewComponent', {
  menu: 'Ruzid/Common/Components/Characters/CharacterSpriteViewComponent',
})
export class CharacterSpriteViewComponent extends Component {
  _character: Character = dialogCharacters.Rirov;
  _emotion = '';
  /** Shows the face, which is all that a mood changes. */
  _sprite: Sprite | null = null;
  _layers: Partial<Record<BustLayer, Sprite>> = {};
  /** Whose pictures are on the layers. */
  #drawn: Character = '';

  override onLoad(): void {
    if (!this._sprite?.spriteFrame) this.#load().catch(reportError);
  }

  get character(): Character {
    return this._character;
  }
  get emotion(): string {
    return this._emotion;
  }
  get sprite(): Sprite | null {
    return this._sprite;
  }
  get sprites(): Sprite[] {
    return [this._sprite, ...Object.values(this._layers)].filter((sprite) => sprite !== null);
  }

  async setCharacter(character: Character, emotion: string): Promise<void> {
    const isSame = character === this._character && isCharacterSet(character, emotion);
    if (!isSame) this.reset();
    else if (emotion !== this._emotion && this._sprite) this._sprite.spriteFrame = null;
    if (!isCharacterSet(character, emotion)) return;
    this._character = character;
    this._emotion = emotion;
    await this.#load();
  }

  reset(): void {
    this._character = '';
    this._emotion = '';
    this.#clear();
  }

  /** Removes pictures that still show another character. */
  removeOthers(): void {
    if (this.#drawn !== this._character) this.#clear();
  }

  #clear(): void {
    for (const sprite of this.sprites) sprite.spriteFrame = null;
  }

  async #load(): Promise<void> {
    const { _character: character, _emotion: emotion } = this;
    if (!isCharacterSet(character, emotion)) {
      this.#clear();
      return;
    }
    const missing = Object.entries(this._layers).filter(
      ([, sprite]) => character !== this.#drawn || !sprite.spriteFrame,
    );
    const parts: (readonly [string, Sprite | null])[] = [[emotion, this._sprite], ...missing];
    try {
      const pictures = await Promise.all(parts.map(([name]) => loadBustPicture(character, name)));
      // The face may be on another sheet than the other layers, but all have to appear together.
      await sheetsComplete(pictures.map((picture) => picture?.texture));
      // Another character or emotion may have been set meanwhile.
      if (character !== this._character || emotion !== this._emotion) return;
      this.#drawn = character;
      for (const [i, [, sprite]] of parts.entries()) {
        const picture = pictures[i];
        if (picture && sprite?.isValid) sprite.spriteFrame = picture;
      }
    } catch (error) {
      console.error(`error load character ${character}_${emotion} sprite:`, error);
    }
  }
}
