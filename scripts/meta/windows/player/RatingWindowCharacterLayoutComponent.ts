import { WindowLayoutComponent } from '@quorvane/playrig';
import { component, type Node } from '@quorvane/stage';

export interface RatingMood {
  /** False once the player has chosen few stars, true before that. */
  isPositive: boolean;
}

/** A character who is happy until the player chooses few stars. */
@component('RatingWindowCharacterLayoutComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/RatingWindow/RatingWindowCharacterLayoutComponent',
})
export class RatingWindowCharacterLayoutComponent extends WindowLayoutComponent {
  _happy: Node | null = null;
  _sad: Node | null = null;

  override setContent({ isPositive }: RatingMood): void {
    if (this._happy) this._happy.active = isPositive;
    if (this._sad) this._sad.active = !isPositive;
  }
}
