export enum ScreenWindowMode {
  WINDOWED = 1,
  FULLSCREEN = 2,
}

/** Whoever can switch between a window and the full screen. */
export interface ScreenProvider {
  init(): Promise<void>;
  isAvailable(): boolean;
  isWindowModeAvailable(mode: ScreenWindowMode): Promise<boolean>;
  getWindowMode(): Promise<ScreenWindowMode>;
  setWindowMode(mode: ScreenWindowMode): Promise<void>;
}

export const isWindowMode = (mode: unknown): mode is ScreenWindowMode =>
  mode === ScreenWindowMode.WINDOWED || mode === ScreenWindowMode.FULLSCREEN;

/** Callers read the refusal as a text. */
export function checkWindowMode(mode: unknown): void {
  if (!isWindowMode(mode)) throw `ScreenWindowMode ${mode} not support`;
}
