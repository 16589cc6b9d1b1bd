import { DI } from '@quorvane/corebits';
import { opensDuring } from '#scripts/common/opensDuring';
import { type CallerRow, caller, windowAction } from '#scripts/configs/ConfigShortcuts';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { WINDOWS } from '#scripts/configs/constants/WindowConstants';
import { UniversalComponentResolver } from '#scripts/getters/sceneGetters';
import type { ConfirmationComponent } from '../../windows/terms/ConfirmationComponent';
import {
  AcceptToPlayWindowConfirmationComponent,
  PlayButtonConfirmationComponent,
  TermsPanelConfirmationComponent,
  TermsWindowConfirmationComponent,
} from '../../windows/terms/confirmations';
import { CheckConfirmationAction } from '../confirmation/CheckConfirmationAction';
import { FixateConfirmationAction } from '../confirmation/FixateConfirmationAction';
import { WaitConfirmationAction } from '../confirmation/WaitConfirmationAction';
import { ShowTermsWindowAction } from './ShowTermsWindowAction';

type Consent = 'cookies' | 'terms' | 'newTerms';

const { CALLER_IS_CONFIRMED: CONFIRMED, CALLER_IS_NOT_CONFIRMED: NOT_CONFIRMED } = CheckConfirmationAction;
const { CALLER_ACCEPT: ACCEPTED, CALLER_DECLINE: DECLINED } = WaitConfirmationAction;

const check = (confirmTargetKey: Consent, ...rows: CallerRow[]) =>
  DI.instance(CheckConfirmationAction, { confirmTargetKey, caller: caller(rows) });

/** Asks for consent where the scene has the given component. Without a key, the answer isn't saved. */
const ask = (
  component: new () => ConfirmationComponent,
  confirmTargetKey: Consent | null,
  ...rows: CallerRow[]
) =>
  DI.instance(WaitConfirmationAction, {
    confirmTargetKey,
    componentResolver: DI.instance(UniversalComponentResolver, { component: DI.raw(component) }),
    caller: caller(rows),
  });

/** Saves the consent without asking. */
const note = (confirmTargetKey: Consent) => DI.instance(FixateConfirmationAction, { confirmTargetKey });

/** Asks for the terms when the player taps "Play". */
const askAfterPlay = ask(PlayButtonConfirmationComponent, null, [
  ACCEPTED,
  ACTIONS.TERMS_WINDOW_WAIT_CONFIRMATION,
]);

/** What the player has to agree to, and what follows when he doesn't. `ActionConfig` includes this table. */
export const ConsentActionsConfig = {
  // Before the sign-in, on panels of the scene "login": `completeLogin` starts the checks.
  [ACTIONS.COOKIES_PANEL_CHECK_CONFIRMATION]: check('cookies', [
    NOT_CONFIRMED,
    ACTIONS.COOKIES_PANEL_WAIT_CONFIRMATION,
  ]),
  [ACTIONS.COOKIES_PANEL_WAIT_CONFIRMATION]: ask(TermsPanelConfirmationComponent, 'cookies', [
    DECLINED,
    ACTIONS.ACCEPT_TO_PLAY_WINDOW_WAIT_CONFIRMATION,
  ]),
  [ACTIONS.ACCEPT_TO_PLAY_WINDOW_WAIT_CONFIRMATION]: ask(AcceptToPlayWindowConfirmationComponent, null, [
    ACCEPTED,
    ACTIONS.COOKIES_PANEL_WAIT_CONFIRMATION,
  ]),

  [ACTIONS.TERMS_WINDOW_CHECK_CONFIRMATION]: check('terms', [
    NOT_CONFIRMED,
    ACTIONS.TERMS_WINDOW_WAIT_CONFIRMATION,
  ]),
  [ACTIONS.TERMS_WINDOW_WAIT_CONFIRMATION]: ask(
    TermsWindowConfirmationComponent,
    'terms',
    // If the consent couldn't be saved, the player is asked again.
    [ACCEPTED, ACTIONS.TERMS_WINDOW_CHECK_CONFIRMATION],
    [DECLINED, ACTIONS.PLAY_BUTTON_AFTER_DECLINE_TERMS_WAIT_CONFIRMATION],
  ),
  // Nothing runs this one yet.
  [ACTIONS.PLAY_BUTTON_WAIT_CONFIRMATION]: askAfterPlay,
  [ACTIONS.PLAY_BUTTON_AFTER_DECLINE_TERMS_WAIT_CONFIRMATION]: askAfterPlay,

  // In the room, in a window: `FriendsActionsConfig` starts the checks.
  [ACTIONS.LIGHT_TERMS_WINDOW_CHECK_CONFIRMATION]: check('terms', [NOT_CONFIRMED, ACTIONS.SHOW_TERMS_WINDOW]),
  // Nothing runs this one yet.
  [ACTIONS.LIGHT_TERMS_FIXATE_CHECK_CONFIRMATION]: check('terms', [
    NOT_CONFIRMED,
    ACTIONS.TERMS_FIXATE_CONFIRMATION,
  ]),
  // New players are asked for the terms as they are now, so the new ones count as accepted.
  [ACTIONS.CHECK_NEED_LIGHT_NEW_TERMS_WINDOW_CHECK_CONFIRMATION]: check(
    'terms',
    [CONFIRMED, ACTIONS.LIGHT_NEW_TERMS_WINDOW_CHECK_CONFIRMATION],
    [NOT_CONFIRMED, ACTIONS.NEW_TERMS_FIXATE_CONFIRMATION],
  ),
  [ACTIONS.LIGHT_NEW_TERMS_WINDOW_CHECK_CONFIRMATION]: check('newTerms', [
    NOT_CONFIRMED,
    ACTIONS.SHOW_TERMS_WINDOW,
  ]),
  [ACTIONS.TERMS_FIXATE_CONFIRMATION]: note('terms'),
  [ACTIONS.NEW_TERMS_FIXATE_CONFIRMATION]: note('newTerms'),

  [ACTIONS.SHOW_TERMS_WINDOW]: DI.instance(
    ShowTermsWindowAction,
    windowAction({
      window: WINDOWS.TERMS_WINDOW,
      // The player can't go back without having accepted the terms.
      handleEventClose: false,
      // The room's own checks ask for it.
      ...opensDuring.roomReward,
      caller: caller([
        [ShowTermsWindowAction.CALLER_OPEN_LINK, ACTIONS.OPEN_LINK_ACTION],
        [ShowTermsWindowAction.CALLER_FIXATE_CONFIRMATION, ACTIONS.TERMS_FIXATE_CONFIRMATION],
        [ShowTermsWindowAction.CALLER_FIXATE_CONFIRMATION_NEW, ACTIONS.NEW_TERMS_FIXATE_CONFIRMATION],
      ]),
    }),
  ),
};
