import { component } from '@quorvane/stage';
import { VisibleComponent } from './VisibleComponent';

/** A spinner that can be shown and hidden. Not used yet. */
@component('SpinnerComponent', { menu: 'Ruzid/Interface/SpinnerComponent' })
export class SpinnerComponent extends VisibleComponent {}
