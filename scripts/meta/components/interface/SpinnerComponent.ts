import { component } from '@quorvane/stage';
import { VisibleComponent } from './VisibleComponent';

@component('SpinnerComponent', { menu: 'Ruzid/Interface/SpinnerComponent' })
export class SpinnerComponent extends VisibleComponent {}
