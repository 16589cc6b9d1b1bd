import { type LayoutOptions, WindowLayoutComponent } from '@quorvane/playrig';
import { component } from '@quorvane/stage';

const SIZE = 128;

/** A reward's place in the row. */
@component('GameBirthdayRewardTargetLayoutComponent', {
  menu: 'Windows/GameBirthday/GameBirthdayRewardTargetLayoutComponent',
})
export class GameBirthdayRewardTargetLayoutComponent extends WindowLayoutComponent {
  override initialize(options: LayoutOptions & { size?: number } = {}): void {
    super.initialize(options);
    const { size = SIZE } = options;
    this.node.setSize(size, size);
  }
}
