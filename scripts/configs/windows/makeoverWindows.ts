import type { Subject } from '#assets/locales/TextKey';
import type { Season } from './emblems';
import {
  eventPage,
  fail,
  hostOf,
  level,
  opening,
  rewardsList,
  seasonSheet,
  skipWait,
  withPlace,
} from './families';
import type { GameWindow } from './GameWindow';
import { controls, layout, type WindowRows, wideButton } from './parts';
import { windowEvents } from './windowEvents';

/** For an episode that the player has completed in time. */
export const episodeWon = (subject: Extract<Season, Subject<'Title'> & Subject<'WinText'>>): GameWindow => ({
  parent: 'celebration',
  layouts: {
    content: layout('makeover/episode-complete', {
      title: `${subject}Title`,
      text: `${subject}WinText`,
      emblem: subject,
    }),
    character: hostOf(subject),
  },
});

/** How each episode of the series has ended so far. */
const status = (season: Extract<Season, Subject<'Title'>>): GameWindow => ({
  ...seasonSheet(season),
  layouts: { header: { title: `${season}Title` }, content: layout('makeover/status') },
});

const seriesDone = (season: Extract<Season, Subject<'Title'>>): GameWindow =>
  withPlace(season, {
    parent: 'celebration',
    layouts: {
      content: layout('makeover/completed', { title: `${season}Title` }),
      footer: controls({ next: wideButton('receive', windowEvents.makeoverReward) }),
    },
  });

export const makeoverWindows = {
  MAKEOVER_INFO: eventPage('makeover'),
  MAKEOVER_STATUS: status('makeover'),
  MAKEOVER_COMPLETED: seriesDone('makeover'),
  MAKEOVER_LEVEL: level('makeover'),
  // Opens the second episode.
  MAKEOVER_INTRO: opening('makeover', 'makeoverRoom2Full'),
  MAKEOVER_1_INTRO: opening('makeover', 'makeoverRoom1Full'),
  MAKEOVER_3_INTRO: opening('makeover', 'makeoverRoom3Full'),
  // Ends the first two episodes of both series. Rudur's series replaces its content.
  MAKEOVER_WIN: episodeWon('makeover'),
  MAKEOVER_3_WIN: episodeWon('makeover'),
  MAKEOVER_FAIL: fail('makeover'),
  MAKEOVER_2_ANNOUNCEMENT_SKIP: skipWait('makeover'),
  MAKEOVER_3_ANNOUNCEMENT_SKIP: skipWait('makeover'),
  MAKEOVER_REWARDS: rewardsList('makeover'),

  MAKEOVER_RUDUR_INFO: eventPage('makeoverRudur'),
  MAKEOVER_RUDUR_STATUS: status('makeoverRudur'),
  MAKEOVER_RUDUR_COMPLETED: seriesDone('makeoverRudur'),
  MAKEOVER_RUDUR_LEVEL: level('makeoverRudur'),
  MAKEOVER_RUDUR_1_INTRO: opening('makeoverRudur', 'makeoverRudurRoom1Full'),
  MAKEOVER_RUDUR_2_INTRO: opening('makeoverRudur', 'makeoverRudurRoom2Full'),
  MAKEOVER_RUDUR_3_INTRO: opening('makeoverRudur', 'makeoverRudurRoom3Full'),
  MAKEOVER_RUDUR_3_WIN: episodeWon('makeoverRudur'),
  MAKEOVER_RUDUR_FAIL: fail('makeoverRudur'),
  MAKEOVER_RUDUR_2_ANNOUNCEMENT_SKIP: skipWait('makeoverRudur'),
  MAKEOVER_RUDUR_3_ANNOUNCEMENT_SKIP: skipWait('makeoverRudur'),
  MAKEOVER_RUDUR_REWARDS: rewardsList('makeoverRudur'),
} satisfies WindowRows;
