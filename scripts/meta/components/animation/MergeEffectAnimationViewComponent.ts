import { component } from '@quorvane/stage';
import { SpineAnimationViewComponent } from './SpineAnimationViewComponent';

const randomSign = (): number => (Math.random() < 0.5 ? -1 : 1);

/** An effect that is turned and mirrored at random each time it plays. Not used yet. */
@component('MergeEffectAnimationViewComponent')
export class MergeEffectAnimationViewComponent extends SpineAnimationViewComponent {
  override run(): Promise<void> {
    const node = this._skeleton?.isValid ? this._skeleton.node : null;
    if (node) {
      node.angle = 360 * Math.random();
      node.setScale(node.scaleX * randomSign(), node.scaleY * randomSign());
    }
    return super.run();
  }
}
