import { WindowLayoutComponent } from '@quorvane/playrig';
import { component, type Node } from '@quorvane/stage';

export interface RatingMood {
  /** False while the player has chosen few stars. */
  isPositive: boolean;
}

/** A character who is sad while few stars are chosen, and otherwise happy. */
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
