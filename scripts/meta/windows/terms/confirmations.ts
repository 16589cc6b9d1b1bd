import { component } from '@quorvane/stage';
import { ConfirmationComponent } from './ConfirmationComponent';

const menu = (name: string) => ({ menu: `Ruzid/Confirmation/${name}` });

// Each place that asks for consent has a class of its own, by which it is found.

/** Cookies and terms, before the game starts. */
@component('TermsPanelConfirmationComponent', menu('TermsPanelConfirmationComponent'))
export class TermsPanelConfirmationComponent extends ConfirmationComponent {}

/** Tells a player who has declined the cookies that he has to accept them to play. */
@component('AcceptToPlayWindowConfirmationComponent', menu('AcceptToPlayWindowConfirmationComponent'))
export class AcceptToPlayWindowConfirmationComponent extends ConfirmationComponent {}

/** The button "Play", after which the terms are shown. */
@component('PlayButtonConfirmationComponent', menu('PlayButtonConfirmationComponent'))
export class PlayButtonConfirmationComponent extends ConfirmationComponent {}

/** The terms in full. */
@component('TermsWindowConfirmationComponent', menu('TermsWindowConfirmationComponent'))
export class TermsWindowConfirmationComponent extends ConfirmationComponent {}

/** A shorter window with the terms. Not used yet. */
@component('LightTermsWindowConfirmationComponent', menu('LightTermsWindowConfirmationComponent'))
export class LightTermsWindowConfirmationComponent extends ConfirmationComponent {}

/** Suggests adding the game to the phone's home screen. Not used yet. */
@component('AddAppToHomescreenConfirmationComponent', menu('AddAppToHomescreenConfirmationComponent'))
export class AddAppToHomescreenConfirmationComponent extends ConfirmationComponent {}
