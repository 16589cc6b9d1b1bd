import { Component, component, delay, run, Skeleton } from '@quorvane/stage';

const turns = [-90, 0, 90, 180];

/** A glitter that plays again and again, turned at random each time. Not used yet. */
@component('fountainDustShine')
export class fountainDustShine extends Component {
  /** Milliseconds. */
  pauseDuration = 1000;
  /** Each pause is up to half of this longer or shorter. */
  pauseDispersion = 500;
  spine: Skeleton | null = null;

  override onLoad(): void {
    const spine = this.getComponent(Skeleton);
    this.spine = spine;
    if (!spine) return;
    // Only a part of a pause, so that several glitters don't begin together.
    void this.pause(spine, Math.random());
    spine.onComplete = () =>
      void this.pause(spine, 1).then(() => {
        this.node.angle = turns[Math.floor(Math.random() * turns.length)];
      });
  }

  private async pause(spine: Skeleton, share: number): Promise<void> {
    const length = this.pauseDuration + this.pauseDispersion * (Math.random() - 0.5);
    spine.timeScale = 0;
    await run(this.node, delay((share * length) / 1000));
    if (spine.isValid) spine.timeScale = 1;
  }
}
