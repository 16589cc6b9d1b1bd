import { notice } from './families';
import { button, controls, layout, type WindowRows } from './parts';

/** Notices of the program itself. */
export const systemWindows = {
  CONNECTION_ERROR: {
    ...notice('connectionError', controls({ okay: button('tryAgain') })),
    buttonClose: false,
  },
  MANY_TABS: {
    parent: 'woodSmall',
    buttonClose: false,
    layouts: {
      header: { title: 'attention' },
      content: layout('system/many-tabs'),
      footer: controls({ restart: button('continue', 'restart') }),
    },
  },
  TECH_ISSUES: {
    parent: 'woodSmall',
    buttonClose: false,
    layouts: { header: { title: 'attention' }, content: layout('system/tech-issues') },
  },
  TERMS_WINDOW: {
    parent: 'woodAdaptive',
    buttonClose: false,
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
