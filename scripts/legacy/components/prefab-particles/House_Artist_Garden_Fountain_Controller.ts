import { component, type Node } from '@quorvane/stage';
import { FountainController } from './FountainController';
import type { House_Artist_Garden_Fountain_Part } from './House_Artist_Garden_Fountain_Part';

@component('House_Artist_Garden_Fountain_Controller')
export class House_Artist_Garden_Fountain_Controller extends FountainController {
  protected override readonly prefix: string = 'House_Artist_Garden_Fountain';

  /**
   * On part 2, the middle jet has animations of its own: its height depends on the kind of the part. Their
   * numbers don't match, but they belong together.
   */
  protected override animationsOf(
    { partType }: House_Artist_Garden_Fountain_Part,
    water: Node,
  ): [appear: string, idle: string] {
    if (water.name !== 'waterMidAnim' || !partType.startsWith('2')) return ['appear', 'idle'];
    return partType === '2C' ? ['appear_2', 'idle_1'] : ['appear_1', 'idle_2'];
  }
}
