import { type LayoutOptions, WindowLayoutComponent } from '@quorvane/playrig';
import { component, type Skeleton } from '@quorvane/stage';

export interface AnimatedCharacterOptions extends LayoutOptions {
  animation?: string;
}

/** An animated character beside the window. */
@component('AnimatedCharacterLayoutComponent', {
  menu: 'Ruzid/Common/Windows/Common/AnimatedCharacterLayoutComponent',
})
export class AnimatedCharacterLayoutComponent extends WindowLayoutComponent {
  _character: Skeleton | null = null;
  /** The animation to which `playAnimation` returns. */
  #idle: { name: string; loop: boolean } | null = null;
  /** Ends the promise of the running `playAnimation` early. */
  #interrupt: (() => void) | null = null;

  override initialize({ animation }: AnimatedCharacterOptions = {}): void {
    if (animation) this._character?.setAnimation(0, animation, true);
  }

  override onDestroy(): void {
    this.#interrupt?.();
  }

  /** Plays an animation once. Resolves when it ends or another call replaces it. */
  async playAnimation(name: string): Promise<void> {
    const skeleton = this._character;
    this.#interrupt?.();
    if (!skeleton) return;
    this.#idle ??= { name: skeleton.animation, loop: skeleton.loop };
    const entry = skeleton.setAnimation(0, name, false);
    if (entry) {
      const isOver = await new Promise<boolean>((resolve) => {
        this.#interrupt = () => resolve(false);
        skeleton.onComplete = (completed) => {
          if (completed === entry) resolve(true);
        };
      });
      if (!isOver) return;
    }
    const idle = this.#idle;
    this.#interrupt = null;
    this.#idle = null;
    skeleton.onComplete = null;
    if (idle) skeleton.setAnimation(0, idle.name, idle.loop);
  }
}
