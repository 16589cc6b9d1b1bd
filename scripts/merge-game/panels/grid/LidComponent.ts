import { Component, component, type Node } from '@quorvane/stage';

/** Nothing is seen of a closed cell's ground, nor of its light, until the lid has gone. */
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
