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
export class SpritesConfig {
  constructor(
    public spriteFrame: SpriteFrame | null = null,
    public minTargetWidth = 0,
  ) {}
}

/** Chooses its sprite's picture by the width of another node. */
@component('adaptiveWithSpriteComponent', {
  requires: [Sprite],
  menu: 'Ruzid/Common/Interface/AdaptiveWithSpriteComponent',
})
export class adaptiveWithSpriteComponent extends Component {
  _spritesConfig: SpritesConfig[] = [];
  _target: Node | null = null;

  override onLoad(): void {
    this._spritesConfig = this._spritesConfig.toSorted((a, b) => b.minTargetWidth - a.minTargetWidth);
    this._target?.on(NodeEvent.SIZE_CHANGED, this.choose, this);
    this.choose();
  }

  private choose(): void {
    const width = this._target?.width ?? 0;
    const fitting = this._spritesConfig.find(({ minTargetWidth }) => minTargetWidth <= width);
    this.getComponent(Sprite)!.spriteFrame = fitting?.spriteFrame ?? null;
  }
}
