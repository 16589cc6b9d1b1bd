import { component } from '@quorvane/stage';
import { TemporaryVisibleComponent } from '../../components/interface/TemporaryVisibleComponent';

/** Appears for a moment when the player taps before he has read or ticked everything. */
@component('TermsHelpMessageComponent', { menu: 'Ruzid/Terms/TermsHelpMessageComponent' })
export class TermsHelpMessageComponent extends TemporaryVisibleComponent {}
