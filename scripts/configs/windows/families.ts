import type { PlainRecord } from '@quorvane/corebits';
import type { LayoutOptions, WindowOptions } from '@quorvane/playrig';
import { dialogCharacters } from '../general/dialogCharacters';
import { type Emblem, type Season, seasons } from './emblems';
import { eventScenes } from './eventScenes';
import { controls, eventButton, host, layout, resource, seasonFrame, text } from './parts';
import { mustBeAnswered } from './templates';
import { windowEvents } from './windowEvents';

const okay = controls({ okay: eventButton('okay') });

const onStage = (season: Season, layouts: WindowOptions['layouts'], isOver = false): WindowOptions => ({
  parent: 'event',
  prefab: `resources/prefabs/windows/templates/event/${seasons[season]}`,
  layouts: {
    header: { title: `${season}Title` },
    stage: layout('event/stage', { season, isOver }),
    ...layouts,
  },
});

const words = (emblem: Season, text: string) => layout('event/words', { text, emblem });

/** Tells how an event is played, or that it begins. Its words are `<subject><kind>Text`. */
export const eventPage = (season: Season, kind = 'Info', footer = okay, subject: string = season) =>
  onStage(season, { content: words(season, `${subject}${kind}Text`), footer });

/** Whatever closes it leads on into the event, so there is one way out, which says where. */
export const entrance = (season: Season, label: string): WindowOptions => ({
  ...eventPage(season, 'Start', controls({ play: eventButton(label) })),
  ...mustBeAnswered,
});

const inTheEvening = (season: Season, content: LayoutOptions, footer = okay) =>
  onStage(season, { content, footer }, true);

/** An event has ended, and there is nothing left to pay. */
export const over = (season: Season, text = `${season}EndText`) => inTheEvening(season, words(season, text));

/** Whoever opens it says how it has ended. */
export const championshipOver = inTheEvening(
  'championship',
  layout('championship/finish'),
  controls({ okay: eventButton('continue') }),
);

/** A pass has ended, and pays what the player has earned and not taken. */
export const lastRewards = (season: Season, resource: LayoutOptions): WindowOptions => ({
  ...inTheEvening(
    season,
    layout('battle-pass/end-rewards', { resource }),
    controls({ okay: eventButton('continue') }),
  ),
  buttonClose: false,
});

/** Starts a run and counts down to its end. */
export const start = (season: Season) =>
  onStage(season, {
    content: layout('event/start-with-timer', { text: `${season}StartText`, emblem: season }),
    footer: controls({ okay: eventButton('play') }),
  });

/** A short notice with a choice below. Its picture is a prefab in `layouts/notice`. */
export const notice = (subject: string, footer: LayoutOptions, picture?: string): WindowOptions => ({
  parent: 'woodSmall',
  layouts: {
    header: { title: `${subject}Title` },
    content: picture ? layout(`notice/${picture}`, { text: `${subject}Text` }) : text(`${subject}Text`),
    footer,
  },
});

type Shown = 'gift' | 'win' | 'fail';

const isSeason = (subject: Emblem): subject is Season => subject in seasons;

/** Who invites to the event. Chapters of the story are celebrated by whoever the room is for. */
const hostOf = (subject: Emblem, mood: PlainRecord = {}) =>
  host(isSeason(subject) ? { character: dialogCharacters[eventScenes[subject].host], ...mood } : mood);

/** An event is seen behind its first present, and behind its last. */
const withPlace = (season: Season, window: WindowOptions): WindowOptions => ({
  ...window,
  layouts: { ...window.layouts, stage: layout('awards/place-behind', { season }) },
});

const completion = (subject: Emblem, shown: Shown, text: string, receive?: string): WindowOptions => ({
  parent: 'celebration',
  layouts: {
    content: layout('event/completion', {
      title: `${subject}Title`,
      text,
      emblem: subject,
      receive,
      nodes: {
        receive: shown !== 'fail',
        share: shown === 'win',
        leave: shown === 'fail',
        confetti: shown !== 'fail',
        emblem: shown === 'fail',
      },
    }),
    character: hostOf(subject, { emotion: shown === 'fail' ? 'sad' : 'happy' }),
  },
});

/** What the player gets for starting, for a stage, or for a finished chapter. */
export const gift = (subject: Emblem, kind: 'Level' | 'Stage' | 'End' | 'Complete') =>
  completion(subject, 'gift', `${subject}${kind}Text`);
/** The first present of an event. */
export const firstGift = (subject: Season, receive?: string) =>
  withPlace(subject, completion(subject, 'gift', `${subject}IntroText`, receive));
/** Whoever takes it is off to the board. */
export const opening = (subject: Season) => firstGift(subject, 'takeAndPlay');
/** A gift that the event itself pays. */
export const intro = (subject: Season): WindowOptions =>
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
/** The last reward, which can be shared. */
export const win = (subject: Season) => withPlace(subject, completion(subject, 'win', `${subject}WinText`));
/** Leads back to the room that the player came from. */
export const fail = (subject: Emblem) => completion(subject, 'fail', `${subject}FailText`);

/** How far the event has come, and what comes next. */
export const level = (season: Season): WindowOptions => ({
  ...onStage(season, {
    content: layout('event/progress', { emblem: season, text: `${season}HowText` }),
    footer: controls({ room: eventButton('toEventRoom', windowEvents.eventRoom) }),
  }),
  buttonInfo: true,
});

/** For an event that is about a single item. */
export const itemProgress = (season: Season): WindowOptions =>
  onStage(season, { content: layout('event/item-progress') });

/** Between two episodes the player can pay to go on at once. */
export const skipWait = (season: Season): WindowOptions =>
  onStage(season, { content: layout('event/announcement-skip') });

/** Tells from which player level on the event can be played. */
export const unavailable = (subject: string): WindowOptions => ({
  parent: 'woodSmall',
  layouts: { header: { title: `${subject}Title` }, content: layout('event/unavailable') },
});

/** For lists of an event. */
export const seasonSheet = (season: Season): WindowOptions => ({
  ...seasonFrame(seasons[season]),
  width: 1560,
  height: 960,
});

/** Every stage with its rewards. */
export const rewardsList = (season: Season): WindowOptions => ({
  ...seasonSheet(season),
  layouts: {
    header: { title: `${season}Title` },
    content: layout('rewards-list/content', {
      header: layout('rewards-list/header'),
      reward: layout('rewards-list/reward', { resource }),
    }),
  },
});
