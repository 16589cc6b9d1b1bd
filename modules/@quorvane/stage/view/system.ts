import { EventTarget } from '../events';
import { tabNotes } from '../storage';

export type OperatingSystem = 'ios' | 'android' | 'windows' | 'macos' | 'linux' | 'unknown';
export type Browser = 'chrome' | 'safari' | 'firefox' | 'edge' | 'samsung' | 'opera' | 'unknown';

export const SystemEvent = {
  /** The player has left the game for something else, and has come back. */
  HIDE: 'hide',
  SHOW: 'show',
  /** The machine has a line again. */
  ONLINE: 'online',
  /** Message, source, line, column, error, and whether the message is an error's whole text. */
  ERROR: 'error',
  /** The page's event about a promise that failed unheard. */
  UNHANDLED_REJECTION: 'unhandled-rejection',
} as const;

declare global {
  interface Window {
    /** For pages that can tell the player of a lost line and wait for it. */
    beginAnew?: typeof system.restart;
  }
}

/** Milliseconds. */
const SERVER_PATIENCE = 5000;

const agent = typeof navigator === 'undefined' ? '' : (navigator.userAgent ?? '');
const os = systemOf(agent);
const languageCode = (typeof navigator !== 'undefined' && navigator.language) || 'en';

/** The machine around the game. Platforms and tests set what differs: every field can be written. */
export const system = {
  isNative: false,
  isMobile: os === 'ios' || os === 'android',
  os,
  browser: browserOf(agent),
  /** Such as "en". */
  language: languageCode.split(/[-_]/)[0].toLowerCase(),
  /** With region and script, as the system writes it. */
  languageCode,
  events: new EventTarget(),

  openUrl(url: string): void {
    window.open(url, '_blank', 'noopener');
  },
  /** A page can only close itself when a script has opened it. Others begin anew: the game has stopped. */
  exit(): void {
    window.close();
    if (!window.closed) window.location.reload();
  },
  /** After a failure of the line the page says so, and waits until the server answers. */
  restart(isLineLost = false): void {
    if (window.beginAnew) window.beginAnew(isLineLost);
    else window.location.reload();
  },
  /** False when this tab has done so for the same reason, or may have: it could begin anew for ever. */
  restartOnce(reason: string): boolean {
    const note = `restarted: ${reason}`;
    if (tabNotes.has(note) || !tabNotes.add(note)) return false;
    system.restart();
    return true;
  },
  /** Without a connection a restart would lose the game for the browser's own page about it. */
  async isServed(): Promise<boolean> {
    const signal = AbortSignal.timeout(SERVER_PATIENCE);
    return fetch('/', { method: 'HEAD', cache: 'no-store', signal }).then(
      ({ ok }) => ok,
      () => false,
    );
  },

  clipboard: {
    write: (text: string): Promise<void> => reach(navigator.clipboard).writeText(text),
    read: (): Promise<string> => reach(navigator.clipboard).readText(),
  },

  fullScreen: {
    get isAvailable(): boolean {
      return typeof document !== 'undefined' && document.fullscreenEnabled === true;
    },
    get isOn(): boolean {
      return typeof document !== 'undefined' && document.fullscreenElement != null;
    },
    enter: (): Promise<void> => document.documentElement.requestFullscreen(),
    leave: (): Promise<void> => document.exitFullscreen(),
  },
};

/** Pages without a safe connection have no clipboard; that must be a failure, not a crash. */
function reach(clipboard: Clipboard | undefined): Pick<Clipboard, 'writeText' | 'readText'> {
  const refuse = (): Promise<never> => Promise.reject(new Error('This page has no clipboard'));
  return clipboard ?? { writeText: refuse, readText: refuse };
}

/** Tablets of one maker call themselves desktop machines, but no desktop there has a touch screen. */
export function systemOf(agent: string, touchPoints = touchPointsHere()): OperatingSystem {
  if (/iPhone|iPad|iPod/.test(agent)) return 'ios';
  if (/Android/.test(agent)) return 'android';
  if (/Windows/.test(agent)) return 'windows';
  if (/Mac OS X|Macintosh/.test(agent)) return touchPoints > 1 ? 'ios' : 'macos';
  return /Linux|CrOS/.test(agent) ? 'linux' : 'unknown';
}

/** Most browsers name others as well, so the most particular names come first. */
export function browserOf(agent: string): Browser {
  if (/Edg/.test(agent)) return 'edge';
  if (/SamsungBrowser/.test(agent)) return 'samsung';
  if (/OPR|Opera/.test(agent)) return 'opera';
  if (/Firefox|FxiOS/.test(agent)) return 'firefox';
  if (/Chrome|CriOS/.test(agent)) return 'chrome';
  return /Safari/.test(agent) ? 'safari' : 'unknown';
}

function touchPointsHere(): number {
  return typeof navigator === 'undefined' ? 0 : (navigator.maxTouchPoints ?? 0);
}
