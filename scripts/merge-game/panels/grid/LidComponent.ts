import { Component, component, type Node } from '@quorvane/stage';

/** Lies on a closed cell. Hides the cell's ground, whose rim of light is larger than the lid. */
@component('LidComponent')
export class LidComponent extends Component {
  #ground: Node | null = null;

  cover(ground: Node | null): void {
    this.#ground = ground;
    this.#showGround(false);
  }

  override onEnable(): void {
    this.#showGround(false);
  }

  override onDisable(): void {
    this.#showGround(true);
  }

  #showGround(isShown: boolean): void {
    if (this.#ground?.isValid) this.#ground.active = isShown;
  }
}
