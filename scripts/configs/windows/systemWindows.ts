import { notice } from './families';
import { button, controls, layout, type WindowRows } from './parts';
import { mustBeAnswered } from './templates';

export const systemWindows = {
  CONNECTION_ERROR: {
    ...notice('connectionError', controls({ okay: button('tryAgain') }), 'worried'),
    ...mustBeAnswered,
  },
  MANY_TABS: {
    parent: 'woodSmall',
    ...mustBeAnswered,
    layouts: {
      header: { title: 'attention' },
      content: layout('system/many-tabs'),
      footer: controls({ restart: button('continue', 'restart') }),
    },
  },
  /** Has no buttons: the game stands still until the player starts it again. */
  TECH_ISSUES: {
    parent: 'woodSmall',
    ...mustBeAnswered,
    layouts: { header: { title: 'attention' }, content: layout('system/tech-issues') },
  },
  TERMS_WINDOW: {
    parent: 'woodAdaptive',
    ...mustBeAnswered,
    layouts: {
      header: { title: 'termsTitle' },
      content: layout('system/terms', { policyAndTerms: layout('system/policy-and-terms') }),
      footer: controls({ accept: button('accept', 'accept') }),
    },
  },
  EXIT_GAME: notice(
    'exitGame',
    controls({ stay: button('stay'), exit: button('leave', 'exit', { style: 'blue' }) }),
  ),
  WEB_VIEW: { parent: 'fullscreen', layouts: { content: layout('system/web-view') } },
} satisfies WindowRows;
