import { Component, component, record, Sprite, type SpriteFrame } from '@quorvane/stage';

/** What lies under the cells of one board. */
@record
export class BackgroundStyle {
  constructor(
    public key = '',
    public spriteFrame: SpriteFrame | null = null,
  ) {}
}

/** Every board has a background of its own. */
@component('MergeGameBackgroundComponent', {
  requires: [Sprite],
  menu: 'MergeGame/MergeGameBackgroundComponent',
})
export class MergeGameBackgroundComponent extends Component {
  _styles: BackgroundStyle[] = [];

  /** By the board's key; an unknown one keeps the picture. */
  setStyle(key: string): void {
    const style = this._styles.find((each) => each.key === key);
    const sprite = this.getComponent(Sprite);
    if (style && sprite) sprite.spriteFrame = style.spriteFrame;
  }
}
