import { component } from '@quorvane/stage';
import { TemporaryVisibleComponent } from '../../components/interface/TemporaryVisibleComponent';

/** Says for a moment what is missing. */
@component('TermsHelpMessageComponent', { menu: 'Ruzid/Terms/TermsHelpMessageComponent' })
export class TermsHelpMessageComponent extends TemporaryVisibleComponent {}
