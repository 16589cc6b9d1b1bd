import { component } from '@quorvane/stage';
import { LightningViewComponent } from './LightningViewComponent';

@component('BrokenViewComponent', { menu: 'MergeGame/BrokenViewComponent' })
export class BrokenViewComponent extends LightningViewComponent {}
