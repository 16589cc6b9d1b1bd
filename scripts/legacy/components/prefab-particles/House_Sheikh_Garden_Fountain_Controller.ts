import { component } from '@quorvane/stage';
import { FountainController } from './FountainController';

@component('House_Sheikh_Garden_Fountain_Controller')
export class House_Sheikh_Garden_Fountain_Controller extends FountainController {
  protected override readonly prefix = 'House_Sheikh_Garden_Fountain';
}
