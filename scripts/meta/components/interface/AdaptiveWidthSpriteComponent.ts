// Not used yet.

import {
  Component,
  component,
  type Node,
  NodeEvent,
  record,
  Sprite,
  type SpriteFrame,
} from '@quorvane/stage';

@record
export class AdaptiveWidthSpritesConfig {
  constructor(
    public spriteFrame: SpriteFrame | null = null,
    public minTargetWidth = 0,
  ) {}
}

/** Shows the picture that fits the width of another node. */
@component('AdaptiveWidthSpriteComponent', {
  requires: [Sprite],
  menu: 'Ruzid/Common/Interface/AdaptiveWidthSpriteComponent',
})
export class AdaptiveWidthSpriteComponent extends Component {
  _spritesConfig: AdaptiveWidthSpritesConfig[] = [];
  _widthTarget: Node | null = null;
  #target: Node | null = null;
  /** The widest first. */
  #sorted: AdaptiveWidthSpritesConfig[] = [];

  override onLoad(): void {
    if (!this.#target && this._widthTarget) this.setTarget(this._widthTarget);
  }

  setTarget(node: Node): void {
    if (this.#target) throw new Error('Target already set');
    this.#sorted = this._spritesConfig.toSorted((a, b) => b.minTargetWidth - a.minTargetWidth);
    this.#target = node;
    node.on(NodeEvent.SIZE_CHANGED, this.#pick, this);
    this.#pick();
  }

  #pick(): void {
    const width = this.#target?.width ?? 0;
    const sprite = this.getComponent(Sprite);
    const fitting = this.#sorted.find(({ minTargetWidth }) => minTargetWidth <= width);
    if (sprite) sprite.spriteFrame = fitting?.spriteFrame ?? null;
  }
}
