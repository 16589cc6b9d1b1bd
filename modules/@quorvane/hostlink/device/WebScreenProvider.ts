import { view } from '@quorvane/stage';
import { checkWindowMode, isWindowMode, type ScreenProvider, ScreenWindowMode } from './ScreenProvider';

// Before the standard, browsers offered full screen under names of their own.
const REQUEST = [
  'requestFullscreen',
  'webkitRequestFullscreen',
  'mozRequestFullScreen',
  'msRequestFullscreen',
];
const EXIT = ['exitFullscreen', 'webkitExitFullscreen', 'mozCancelFullScreen', 'msExitFullscreen'];
const SUPPORT = [
  'fullscreenEnabled',
  'webkitFullscreenEnabled',
  'mozFullScreenEnabled',
  'msFullscreenEnabled',
];
const STATE = [
  'fullscreenElement',
  'webkitFullscreenElement',
  'mozFullScreenElement',
  'msFullscreenElement',
  'webkitIsFullScreen',
  'mozFullScreen',
];

export class WebScreenProvider implements ScreenProvider {
  private readonly enabled: boolean;
  private isInitialized = false;

  constructor({ enabled = false }: { enabled?: boolean } = {}) {
    this.enabled = enabled;
  }

  async init(): Promise<void> {
    this.isInitialized = true;
  }

  isAvailable(): boolean {
    if (!this.enabled || !this.isInitialized || typeof document === 'undefined') return false;
    const root = document.documentElement;
    return Boolean(root) && (has(document, SUPPORT) || has(root, REQUEST));
  }

  async isWindowModeAvailable(mode: ScreenWindowMode): Promise<boolean> {
    return isWindowMode(mode);
  }

  async getWindowMode(): Promise<ScreenWindowMode> {
    return has(document, STATE) ? ScreenWindowMode.FULLSCREEN : ScreenWindowMode.WINDOWED;
  }

  /** Doesn't wait for the browser, which may answer late or never, and ignores a refusal. */
  async setWindowMode(mode: ScreenWindowMode): Promise<void> {
    checkWindowMode(mode);
    try {
      const { width, height } = view.frameSize;
      if (mode === ScreenWindowMode.FULLSCREEN) {
        ask(document.documentElement, REQUEST);
        ask(screen.orientation, ['lock'], width > height ? 'landscape' : 'portrait');
      } else {
        ask(document, EXIT);
        ask(screen.orientation, ['unlock']);
      }
    } catch (error) {
      console.warn('The window mode could not be changed:', error);
    }
  }
}

const has = (target: object, names: string[]): boolean =>
  names.some((name) => Boolean(Reflect.get(target, name)));

/** Calls the first of the named methods that the browser has. */
function ask(target: object | undefined, names: string[], ...args: unknown[]): void {
  if (!target) return;
  const method = names.map((name) => Reflect.get(target, name)).find((one) => typeof one === 'function');
  if (method) Promise.resolve(Reflect.apply(method, target, args)).catch(() => {});
}
