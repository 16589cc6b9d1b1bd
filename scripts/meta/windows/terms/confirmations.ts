import { component } from '@quorvane/stage';
import { ConfirmationComponent } from './ConfirmationComponent';

const menu = (name: string) => ({ menu: `Ruzid/Confirmation/${name}` });

// Each place that asks for consent has a class of its own, by which it is found.

/** Cookies and terms, before the game starts. */
@component('TermsPanelConfirmationComponent', menu('TermsPanelConfirmationComponent'))
export class TermsPanelConfirmationComponent extends ConfirmationComponent {}

@component('AcceptToPlayWindowConfirmationComponent', menu('AcceptToPlayWindowConfirmationComponent'))
export class AcceptToPlayWindowConfirmationComponent extends ConfirmationComponent {}

@component('PlayButtonConfirmationComponent', menu('PlayButtonConfirmationComponent'))
export class PlayButtonConfirmationComponent extends ConfirmationComponent {}

/** The terms in full. */
@component('TermsWindowConfirmationComponent', menu('TermsWindowConfirmationComponent'))
export class TermsWindowConfirmationComponent extends ConfirmationComponent {}

@component('LightTermsWindowConfirmationComponent', menu('LightTermsWindowConfirmationComponent'))
export class LightTermsWindowConfirmationComponent extends ConfirmationComponent {}

@component('AddAppToHomescreenConfirmationComponent', menu('AddAppToHomescreenConfirmationComponent'))
export class AddAppToHomescreenConfirmationComponent extends ConfirmationComponent {}
