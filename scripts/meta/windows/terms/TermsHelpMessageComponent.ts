import { component } from '@quorvane/stage';
import { TemporaryVisibleComponent } from '../../components/interface/TemporaryVisibleComponent';

/**
 * Appears for a moment when the player taps a box before he has read to the end, or the button before he has
 * ticked every box.
 */
@component('TermsHelpMessageComponent', { menu: 'Ruzid/Terms/TermsHelpMessageComponent' })
export class TermsHelpMessageComponent extends TemporaryVisibleComponent {}
