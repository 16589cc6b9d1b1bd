// Not used yet.

import {
  Component,
  component,
  globalEvents,
  record,
  type Sprite,
  type SpriteFrame,
  tween,
} from '@quorvane/stage';
import { GameEvents } from '#scripts/common/GameEvents';
import { service } from '#scripts/common/services';

@record
export class LanguageSprite {
  constructor(
    public language = '',
    public sprite: SpriteFrame | null = null,
  ) {}
}

/** A picture with words in it, one for each language. */
@component('languageSpriteComponent', { menu: 'Ruzid/Common/Interface/languageSpriteComponent' })
export class languageSpriteComponent extends Component {
  _target: Sprite | null = null;
  _languageSprites: LanguageSprite[] = [];
  /** For all other languages. */
  _defaultSprite: SpriteFrame | null = null;
  _fadeIn = false;
  /** Seconds. */
  _fadeInDuration = 0.3;

  override onLoad(): void {
    globalEvents.on(GameEvents.CHANGE_LANGUAGE, this.updateState, this);
    this.updateState();
  }

  private updateState(): void {
    const target = this._target;
    if (!target?.isValid) return;
    const language = service('userStorage').getLanguage();
    const match = this._languageSprites.find((entry) => entry.language === language);
    const picture = match ? match.sprite : this._defaultSprite;
    if (picture) target.spriteFrame = picture;
    if (!this._fadeIn) return;
    target.node.opacity = 0;
    tween(target.node).to(this._fadeInDuration, { opacity: 255 }).start();
  }
}
