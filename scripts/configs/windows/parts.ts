import type { EventKey, PlainRecord } from '@quorvane/corebits';
import type { ButtonOptions, LayoutOptions, WindowOptions } from '@quorvane/playrig';
import type { WindowKey } from '../constants/WindowConstants';
import type { SeasonTone } from './emblems';
import { windowEvents } from './windowEvents';

export type WindowRows = Partial<Record<WindowKey, WindowOptions>>;

export const layout = (path: string, options: PlainRecord = {}) => ({
  prefab: `resources/prefabs/windows/layouts/${path}`,
  ...options,
});

/** In the middle of the window, with smaller letters when it is long. */
export const text = (key: string) => layout('text', { text: key });

export const button = (
  label: string,
  event: EventKey = windowEvents.close,
  options: ButtonOptions = {},
): ButtonOptions => ({
  prefab: 'resources/prefabs/interface/button',
  // What analytics call the button.
  nodeName: typeof event === 'string' ? event : 'close',
  label,
  style: 'green',
  events: { click: event },
  ...options,
});

/** The only one on a whole screen. */
export const largeButton = (label: string, event?: EventKey): ButtonOptions =>
  button(label, event, { prefab: 'resources/prefabs/interface/button-large' });

/** Leads on from a celebration, to all that it has brought. */
export const wideButton = (label: string, event?: EventKey): ButtonOptions => ({
  ...largeButton(label, event),
  width: 576,
});

/** The way on from the page of an event. */
export const eventButton = (label: string, event?: EventKey): ButtonOptions =>
  button(label, event, { prefab: 'resources/prefabs/interface/button-event' });

/** A row of buttons, by the keys under which actions look for them. */
export const controls = (
  buttons: Readonly<Record<string, ButtonOptions>>,
  options: LayoutOptions = {},
): LayoutOptions => layout('controls', { ...options, controls: buttons });

/** One reward: its picture and how much of it. */
export const resource = layout('common/resource');

/** One that is celebrated, large and without a paper. */
export const largeResource = layout('awards/gift');

/** How many rubies the player has, where a window takes some. */
export const purse = layout('common/purse');

export const character = (animation = 'idle') => layout('common/character', { animation });

/** Whoever the room is made for, beside a celebration. */
export const host = (options: PlainRecord = {}) => layout('common/host', options);

export const roomPicture = layout('common/room-preview');

/** A wide window in the colours of an event. */
export const seasonFrame = (tone: SeasonTone): WindowOptions => ({
  parent: 'eventOffer',
  prefab: `resources/prefabs/windows/templates/offer/${tone}`,
});
