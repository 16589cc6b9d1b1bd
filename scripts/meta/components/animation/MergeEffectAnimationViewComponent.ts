import { component } from '@quorvane/stage';
import { SpineAnimationViewComponent } from './SpineAnimationViewComponent';

const side = (): number => (Math.random() < 0.5 ? -1 : 1);

/** Turned and mirrored anew each time, so that it never looks the same. */
@component('MergeEffectAnimationViewComponent')
export class MergeEffectAnimationViewComponent extends SpineAnimationViewComponent {
  override run(): Promise<void> {
    const node = this._skeleton?.isValid ? this._skeleton.node : null;
    if (node) {
      node.angle = 360 * Math.random();
      node.setScale(node.scaleX * side(), node.scaleY * side());
    }
    return super.run();
  }
}
