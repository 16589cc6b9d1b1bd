import { component } from '@quorvane/stage';
import { FountainController } from './FountainController';
import type { House_Artist_Garden_Fountain_Part } from './House_Artist_Garden_Fountain_Part';

type Part = House_Artist_Garden_Fountain_Part;

@component('House_Desert_Fountain_Controller')
export class House_Desert_Fountain_Controller extends FountainController {
  /** `partType` of the newest part at the last check. */
  type: string | undefined = undefined;
  protected override readonly prefix = 'House_Desert_Fountain';
  protected override readonly jetType = '2';

  /** Returns true when no part of the kind that was the newest at the last check is left. */
  protected override hasChanged(parts: readonly Part[]): boolean {
    const isSame = parts.some(({ partType }) => partType === this.type);
    this.type = parts.at(-1)?.partType;
    return !isSame;
  }
}
