import { Component, component, record, Sprite, type SpriteFrame } from '@quorvane/stage';

/** The picture under the cells of one board. */
@record
export class BackgroundStyle {
  constructor(
    public key = '',
    public spriteFrame: SpriteFrame | null = null,
  ) {}
}

/** Shows the background that belongs to the board. */
@component('MergeGameBackgroundComponent', {
  requires: [Sprite],
  menu: 'MergeGame/MergeGameBackgroundComponent',
})
export class MergeGameBackgroundComponent extends Component {
  _styles: BackgroundStyle[] = [];

  /** Sets the picture by the board's key. An unknown key changes nothing. */
  setStyle(key: string): void {
    const style = this._styles.find((each) => each.key === key);
    const sprite = this.getComponent(Sprite);
    if (style && sprite) sprite.spriteFrame = style.spriteFrame;
  }
}
