import type { LayoutOptions, WindowOptions } from '@quorvane/playrig';
import type { Emblem } from './emblems';
import { button, character, controls, growingText, layout, resource, text } from './parts';
import { windowEvents } from './windowEvents';

/** A titled sheet with a text; any button closes it. Its words are `<subject><kind>Text`. */
export const page = (subject: string, kind = 'Info', footer = controls({ okay: button('okay') })) => ({
  parent: 'woodAdaptive',
  layouts: { header: { title: `${subject}Title` }, content: growingText(`${subject}${kind}Text`), footer },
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

const completion = (subject: Emblem, shown: Shown, text: string): WindowOptions => ({
  parent: 'celebration',
  layouts: {
    content: layout('event/completion', {
      title: `${subject}Title`,
      text,
      emblem: subject,
      nodes: {
        receive: shown !== 'fail',
        share: shown === 'win',
        leave: shown === 'fail',
      },
    }),
    character: character(shown === 'fail' ? 'sad' : 'happy'),
  },
});

/** What the player gets for starting, for a stage, or for a finished chapter. */
export const gift = (subject: Emblem, kind = 'Intro') => completion(subject, 'gift', `${subject}${kind}Text`);
/** A gift that the event itself pays. */
export const intro = (subject: Emblem): WindowOptions => ({
  parent: 'celebration',
  layouts: {
    content: layout('event/intro', {
      ...{ title: `${subject}Title`, text: `${subject}IntroText`, emblem: subject },
    }),
    character: character('happy'),
  },
});
/** The last reward, which can be shared. */
export const win = (subject: Emblem) => completion(subject, 'win', `${subject}WinText`);
/** Leads back to the room that the player came from. */
export const fail = (subject: Emblem) => completion(subject, 'fail', `${subject}FailText`);

/** How far the event has come, and what comes next. */
export const level = (subject: Emblem): WindowOptions => ({
  parent: 'wood',
  buttonInfo: true,
  layouts: {
    header: { title: `${subject}Title` },
    content: layout('event/progress', { emblem: subject }),
    footer: controls({ room: button('toEventRoom', windowEvents.eventRoom) }),
  },
});

/** Tells from which player level on the event can be played. */
export const unavailable = (subject: string): WindowOptions => ({
  parent: 'woodSmall',
  layouts: { header: { title: `${subject}Title` }, content: layout('event/unavailable') },
});

/** Starts a run and counts down to its end. */
export const start = (subject: string): WindowOptions => ({
  parent: 'fullscreenWithHeader',
  layouts: {
    header: { title: `${subject}Title` },
    content: layout('event/start-with-timer', { text: `${subject}StartText` }),
    footer: controls({ okay: button('play') }),
  },
});

/** Every stage with its rewards. */
export const rewardsList = (subject: string): WindowOptions => ({
  parent: 'wood',
  layouts: {
    header: { title: `${subject}Title` },
    content: layout('rewards-list/content', {
      header: layout('rewards-list/header'),
      reward: layout('rewards-list/reward', { resource }),
    }),
  },
});
