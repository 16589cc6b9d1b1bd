import type { EventKey } from '@quorvane/corebits';
import type { TextKey } from '#assets/locales/TextKey';
import type { WindowKey } from '../constants/WindowConstants';
import type { SeasonTone } from './emblems';
import type { GameWindow, Part } from './GameWindow';
import { windowEvents } from './windowEvents';

export type WindowRows = Partial<Record<WindowKey, GameWindow>>;

export const layout = (path: string, options: Part = {}): Part => ({
  prefab: `resources/prefabs/windows/layouts/${path}`,
  ...options,
});

/** In the middle of the window, with smaller letters when it is long. */
export const text = (key: TextKey) => layout('text', { text: key });

export const button = (
  label: TextKey | '',
  event: EventKey = windowEvents.close,
  options: Part = {},
): Part => ({
  prefab: 'resources/prefabs/interface/button',
  // What analytics call the button.
  nodeName: typeof event === 'string' ? event : 'close',
  label,
  style: 'green',
  events: { click: event },
  ...options,
});

/** The only one on a whole screen. */
export const largeButton = (label: TextKey | '', event?: EventKey): Part =>
  button(label, event, { prefab: 'resources/prefabs/interface/button-large' });

/** Leads on from a celebration, to all that it has brought. */
export const wideButton = (label: TextKey | '', event?: EventKey): Part => ({
  ...largeButton(label, event),
  width: 576,
});

/** The way on from the page of an event. */
export const eventButton = (label: TextKey | '', event?: EventKey): Part =>
  button(label, event, { prefab: 'resources/prefabs/interface/button-event' });

/** A row of buttons, by the keys under which actions look for them. */
export const controls = (buttons: Readonly<Record<string, Part>>, options: Part = {}): Part =>
  layout('controls', { ...options, controls: buttons });

/** One reward: its picture and how much of it. */
export const resource = layout('common/resource');

/** One that is celebrated, large and without a paper. */
export const largeResource = layout('awards/gift');

/** How many rubies the player has, where a window takes some. */
export const purse = layout('common/purse');

export const character = (animation = 'idle') => layout('common/character', { animation });

/** Whoever the room is made for, beside a celebration. */
export const host = (options: Part = {}) => layout('common/host', options);

export const roomPicture = layout('common/room-preview');

/** A wide window in the colours of an event. */
export const seasonFrame = (tone: SeasonTone): GameWindow => ({
  parent: 'eventOffer',
  prefab: `resources/prefabs/windows/templates/offer/${tone}`,
});
