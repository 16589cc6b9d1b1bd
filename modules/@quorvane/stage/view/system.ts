import { EventTarget } from '../events';
import { tabFlags } from '../storage';

export type OperatingSystem = 'ios' | 'android' | 'windows' | 'macos' | 'linux' | 'unknown';
export type Browser = 'chrome' | 'safari' | 'firefox' | 'edge' | 'samsung' | 'opera' | 'unknown';

export const SystemEvent = {
  /** The player has left the game for something else. */
  HIDE: 'hide',
  /** The player has come back. */
  SHOW: 'show',
  /** The device is online again. */
  ONLINE: 'online',
  /**
   * An error that no code has caught. The arguments are the message, the source, the line, the column, the
   * error, and whether the message is the error's whole text with its stack, as some platforms report it.
   */
  ERROR: 'error',
  /** The page's event about a rejected promise that nobody handled. */
  UNHANDLED_REJECTION: 'unhandled-rejection',
} as const;

declare global {
  interface Window {
    /** Defined by pages that can tell the player about a lost connection and wait for it. */
    beginAnew?: typeof system.restart;
  }
}

/** Milliseconds. */
const SERVER_TIMEOUT = 5000;
/** The statuses with which bot protections ask the visitor something. They refuse everything else meanwhile. */
const QUESTIONS = [202, 403, 405];

/** Returns the HTTP status with which the server answers a request for the page, or 0 without an answer. */
function statusOfPage(): Promise<number> {
  const signal = AbortSignal.timeout(SERVER_TIMEOUT);
  return fetch('/', { method: 'HEAD', cache: 'no-store', signal }).then(
    ({ status }) => status,
    () => 0,
  );
}

const agent = typeof navigator === 'undefined' ? '' : (navigator.userAgent ?? '');
const os = systemOf(agent);
const languageCode = (typeof navigator !== 'undefined' && navigator.language) || 'en';

/** The device and browser around the game. Platforms and tests may overwrite every field. */
export const system = {
  /** Whether the game runs as an app instead of in a browser. */
  isNative: false,
  isMobile: os === 'ios' || os === 'android',
  os,
  browser: browserOf(agent),
  /** Whether the browser has deleted what the game had stored, as Safari does after a week. */
  wasErased: false,
  /** Such as "en". */
  language: languageCode.split(/[-_]/)[0].toLowerCase(),
  /** With region and script, as the system writes it. */
  languageCode,
  events: new EventTarget(),

  openUrl(url: string): void {
    window.open(url, '_blank', 'noopener');
  },
  /**
   * A page can only close itself if a script has opened it. Otherwise it reloads, which also ends the game.
   */
  exit(): void {
    window.close();
    if (!window.closed) window.location.reload();
  },
  /** With `isConnectionLost`, the page tells the player and waits until the server answers. */
  restart(isConnectionLost = false): void {
    if (window.beginAnew) window.beginAnew(isConnectionLost);
    else window.location.reload();
  },
  /**
   * Returns false if this tab has restarted for the same reason before, or may have: it could restart
   * forever.
   */
  restartOnce(reason: string): boolean {
    const note = `restarted: ${reason}`;
    if (tabFlags.has(note) || !tabFlags.add(note)) return false;
    system.restart();
    return true;
  },
  /**
   * Returns whether the server answers. Without a connection, a restart would replace the game with the
   * browser's error page.
   */
  async isServed(): Promise<boolean> {
    const status = await statusOfPage();
    return (status >= 200 && status < 300) || QUESTIONS.includes(status);
  },
  /** Returns whether a bot protection asks the player something, which he only sees after a restart. */
  async isQuestioned(): Promise<boolean> {
    return QUESTIONS.includes(await statusOfPage());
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

/** Pages without a secure connection have no clipboard. Calls must then reject instead of crashing. */
function reach(clipboard: Clipboard | undefined): Pick<Clipboard, 'writeText' | 'readText'> {
  const refuse = (): Promise<never> => Promise.reject(new Error('This page has no clipboard'));
  return clipboard ?? { writeText: refuse, readText: refuse };
}

/** iPads may identify themselves as Macs, but no Mac has a touch screen. */
export function systemOf(agent: string, touchPoints = touchPointsHere()): OperatingSystem {
  if (/iPhone|iPad|iPod/.test(agent)) return 'ios';
  if (/Android/.test(agent)) return 'android';
  if (/Windows/.test(agent)) return 'windows';
  if (/Mac OS X|Macintosh/.test(agent)) return touchPoints > 1 ? 'ios' : 'macos';
  return /Linux|CrOS/.test(agent) ? 'linux' : 'unknown';
}

/** Most browsers also name others, so the most specific names come first. */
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
