import type { Subject, TextKey } from '#assets/locales/TextKey';
import { dialogCharacters } from '../general/dialogCharacters';
import { type Emblem, type Season, seasons } from './emblems';
import { eventScenes } from './eventScenes';
import type { GameWindow, Part } from './GameWindow';
import { controls, eventButton, host, layout, resource, seasonFrame, text } from './parts';
import { mustBeAnswered } from './templates';
import { windowEvents } from './windowEvents';

const okay = controls({ okay: eventButton('okay') });
export const continueFooter = controls({ okay: eventButton('continue') });

/** The events, or other things, that have a text of that kind. */
type With<Kind extends string, Thing = Season> = Extract<Thing, Subject<Kind>>;

const eventWindow = (season: Season, layouts: GameWindow['layouts'], isOver = false): GameWindow => ({
  parent: 'event',
  prefab: `resources/prefabs/windows/templates/event/${seasons[season]}`,
  layouts: {
    header: { title: season === 'cashDash' ? 'cashDashWindowHeader' : `${season}Title` },
    stage: layout('event/stage', { season, isOver }),
    ...layouts,
  },
});

const words = (emblem: Season, text: TextKey) => layout('event/words', { text, emblem });

/** A text about an event: how it is played, that it begins, or that the player has completed it. */
export function eventPage(season: With<'InfoText'>): GameWindow;
export function eventPage(season: Season, text: TextKey, footer?: Part): GameWindow;
export function eventPage(season: Season, text = `${season}InfoText` as TextKey, footer = okay): GameWindow {
  return eventWindow(season, { content: words(season, text), footer });
}

/**
 * Announces an event. Closing the window always leads into the event, so its only button says where it goes.
 */
export const entrance = (season: With<'StartText'>, label: TextKey): GameWindow => ({
  ...eventPage(season, `${season}StartText`, controls({ play: eventButton(label) })),
  ...mustBeAnswered,
});

const endedEventWindow = (season: Season, content: Part, footer = okay) =>
  eventWindow(season, { content, footer }, true);

/** Only tells the player that an event has ended. Any rewards that are left have a window of their own. */
export function over(season: With<'EndText'>): GameWindow;
export function over(season: Season, text: TextKey, footer?: Part): GameWindow;
export function over(season: Season, text = `${season}EndText` as TextKey, footer = okay): GameWindow {
  return endedEventWindow(season, words(season, text), footer);
}

/** The text depends on the result, so the action that opens the window sets it. */
export const championshipOver = endedEventWindow(
  'championship',
  layout('championship/finish'),
  continueFooter,
);

export const passReward = layout('battle-pass/common/resource', { labelOutlineColor: '#5a3015' });

/** Tells the player that a pass has ended, and pays what was earned but not taken. */
export const lastRewards = (season: Season): GameWindow => ({
  ...endedEventWindow(season, layout('battle-pass/end-rewards', { resource: passReward }), continueFooter),
  buttonClose: false,
});

/** Announces that an event has begun, and counts down to its end. */
export const start = (season: With<'StartText'>) =>
  eventWindow(season, {
    content: layout('event/start-with-timer', { text: `${season}StartText`, emblem: season }),
    footer: okay,
  });

/** A short notice with buttons below. Its picture is a prefab in `layouts/notice`. */
export const notice = (
  subject: With<'Title', Subject<'Text'>>,
  footer: Part,
  picture?: string,
): GameWindow => ({
  parent: 'woodSmall',
  layouts: {
    header: { title: `${subject}Title` },
    content: picture ? layout(`notice/${picture}`, { text: `${subject}Text` }) : text(`${subject}Text`),
    footer,
  },
});

/** The events, chapters and other subjects that have both an emblem and a title. */
type Titled = With<'Title', Emblem>;
type Shown = 'gift' | 'win' | 'fail';

const isSeason = (subject: Emblem): subject is Season => subject in seasons;

/** The event's host. In chapters of the story, the room's owner celebrates. */
export const hostOf = (subject: Emblem, mood: Part = {}) =>
  host(isSeason(subject) ? { character: dialogCharacters[eventScenes[subject].host], ...mood } : mood);

/** Adds a picture of the event's place behind the window. */
export const withPlace = (season: Season, window: GameWindow): GameWindow => ({
  ...window,
  layouts: { ...window.layouts, stage: layout('awards/place-behind', { season }) },
});

const completion = (
  subject: Titled,
  shown: Shown,
  text: TextKey,
  receiveLabel?: TextKey,
  title: TextKey = `${subject}Title`,
): GameWindow => ({
  parent: 'celebration',
  layouts: {
    content: layout('event/completion', {
      title,
      text,
      emblem: subject,
      receive: receiveLabel,
      nodes: {
        receive: shown !== 'fail',
        share: shown === 'win',
        leave: shown === 'fail',
        confetti: shown !== 'fail',
        // In the place of the gifts.
        emblem: shown === 'fail',
      },
    }),
    // Nobody can win or lose the winter fair.
    character: hostOf(subject, { emotion: shown === 'fail' && subject !== 'newYear' ? 'sad' : 'happy' }),
  },
});

/** What the player gets for a level, a stage or a chapter, or at the end of an event. */
export const gift = <Kind extends 'Level' | 'Stage' | 'End' | 'Complete'>(
  subject: With<`${Kind}Text`, Titled>,
  kind: Kind,
) => completion(subject, 'gift', `${subject}${kind}Text` as TextKey);
type Introduced = With<'IntroText', With<'Title'>>;
/** The first present of an event. */
export const firstGift = (subject: Introduced, receiveLabel?: TextKey, title?: TextKey) =>
  withPlace(subject, completion(subject, 'gift', `${subject}IntroText`, receiveLabel, title));
/** A first present that takes the player to the board. */
export const opening = (subject: Introduced, title?: TextKey) => firstGift(subject, 'takeAndPlay', title);
/** The first present of an event that opens this window with `IntroWindowAction`. */
export const intro = (subject: Introduced): GameWindow =>
  withPlace(subject, {
    parent: 'celebration',
    layouts: {
      content: layout('event/intro', {
        title: `${subject}Title`,
        text: `${subject}IntroText`,
        emblem: subject,
      }),
      character: hostOf(subject),
    },
  });
/** The last reward, with a second button for telling friends about it. */
export const win = (subject: With<'WinText', With<'Title'>>) =>
  withPlace(subject, completion(subject, 'win', `${subject}WinText`));
/**
 * Tells the player that an event ended before he completed it, or that the winter fair is over, which nobody
 * can win. The button leads out of the event's room, if it has one.
 */
export const fail = (subject: With<'FailText', Titled>) => completion(subject, 'fail', `${subject}FailText`);

/** Shows how far the player has come in the event, and what comes next. */
export const level = (season: With<'HowText'> | 'newYear'): GameWindow => ({
  ...eventWindow(season, {
    content: layout('event/progress', {
      emblem: season,
      ...(season === 'newYear'
        ? // At the winter fair, tasks cost snowflakes, and levels only bring the rewards of its pass.
          { text: 'newYearInfoText', missing: 'newYearPointsMissing' }
        : { text: `${season}HowText` }),
    }),
    footer: controls({ room: eventButton('toEventRoom', windowEvents.eventRoom) }),
  }),
  buttonInfo: true,
});

/** For an event that is about a single item. */
export const itemProgress = (season: Season): GameWindow =>
  eventWindow(season, { content: layout('event/item-progress') });

/** Lets the player pay to skip the wait between two episodes. */
export const skipWait = (season: Season): GameWindow =>
  eventWindow(season, { content: layout('event/announcement-skip') });

/** Tells which player level the event requires. */
export const unavailable = (subject: Subject<'Title'>): GameWindow => ({
  parent: 'woodSmall',
  layouts: { header: { title: `${subject}Title` }, content: layout('event/unavailable') },
});

/** A wide window for an event's lists. */
export const seasonSheet = (season: Season): GameWindow => ({
  ...seasonFrame(seasons[season]),
  width: 1560,
  height: 960,
});

/** Every stage with its rewards. */
export const rewardsList = (season: With<'Title'>): GameWindow => ({
  ...seasonSheet(season),
  layouts: {
    header: { title: `${season}Title` },
    content: layout('rewards-list/content', {
      header: layout('rewards-list/header'),
      reward: layout('rewards-list/reward', { resource }),
    }),
  },
});
