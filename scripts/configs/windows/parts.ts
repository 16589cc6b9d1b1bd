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

/** A text in the middle of the window, with smaller letters if it is long. */
export const text = (key: TextKey) => layout('text', { text: key });

export const button = (
  label: TextKey | '',
  event: EventKey = windowEvents.close,
  options: Part = {},
): Part => ({
  prefab: 'resources/prefabs/interface/button',
  // The button's name in analytics: its event, or "close" if that is a number or a symbol.
  nodeName: typeof event === 'string' ? event : 'close',
  label,
  style: 'green',
  events: { click: event },
  ...options,
});

/** The only button on a full screen. */
export const largeButton = (label: TextKey | '', event?: EventKey): Part =>
  button(label, event, { prefab: 'resources/prefabs/interface/button-large' });

/** The only button of a celebration, such as "Receive". */
export const wideButton = (label: TextKey | '', event?: EventKey): Part => ({
  ...largeButton(label, event),
  width: 576,
});

/** The button at the bottom of an event's window. */
export const eventButton = (label: TextKey | '', event?: EventKey): Part =>
  button(label, event, { prefab: 'resources/prefabs/interface/button-event' });

/** A row of buttons. Actions find them by their keys. */
export const controls = (buttons: Readonly<Record<string, Part>>, options: Part = {}): Part =>
  layout('controls', { ...options, controls: buttons });

/** One reward: its picture and its amount. */
export const resource = layout('common/resource');

/** A reward that is celebrated: large, and without the paper behind it. */
export const largeResource = layout('awards/gift');

/** The player's rubies, for windows in which they can be spent. */
export const purse = layout('common/purse');

/** Doravi beside the window. Her animation is "idle", "happy" or "sad". */
export const character = (animation = 'idle') => layout('common/character', { animation });

/** Stands beside a celebration: the `character` in the options, or else the room's owner. */
export const host = (options: Part = {}) => layout('common/host', options);

export const roomPicture = layout('common/room-preview');

/** A wide window in the colours of an event. */
export const seasonFrame = (tone: SeasonTone): GameWindow => ({
  parent: 'eventOffer',
  prefab: `resources/prefabs/windows/templates/offer/${tone}`,
});
