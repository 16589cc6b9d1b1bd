export enum ScreenWindowMode {
  WINDOWED = 1,
  FULLSCREEN = 2,
}

/** Switches the platform's screen between a window and full screen. */
export interface ScreenProvider {
  init(): Promise<void>;
  isAvailable(): boolean;
  isWindowModeAvailable(mode: ScreenWindowMode): Promise<boolean>;
  getWindowMode(): Promise<ScreenWindowMode>;
  setWindowMode(mode: ScreenWindowMode): Promise<void>;
}

export const isWindowMode = (mode: unknown): mode is ScreenWindowMode =>
  mode === ScreenWindowMode.WINDOWED || mode === ScreenWindowMode.FULLSCREEN;

/** Throws a plain string for an unknown mode, like `ScreenManager`. */
export function checkWindowMode(mode: unknown): void {
  if (!isWindowMode(mode)) throw `ScreenWindowMode ${mode} not support`;
}
