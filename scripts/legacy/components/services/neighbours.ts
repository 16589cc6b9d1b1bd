/**
 * What the saved data and the room game's services ask of services that themselves read the saved data.
 * They are looked up when used, so that no import runs in a circle.
 */

export interface Analytics {
  event(name: string, data?: object, extra?: object): unknown;
}

/** The older facade of the platform's services. */
export interface PlatformServices {
  analytics: Analytics;
  social: { getLanguage(): string };
}

export interface LanguageService {
  readonly forcedDefaultLanguageLocale?: string | null;
  readonly defaultLanguageLocale: string;
  /** The language of the page's address goes before the saved one. */
  readonly preferUrlLanguage?: boolean;
  hasLocale(locale: string): boolean;
  get(key: string): string;
  setLanguage(locale: string): Promise<unknown>;
}

export interface MergeBoards {
  getCurrentGameKey(): string;
  getCurrentGameParams(): MergeBoardParams;
}

export interface MergeBoardParams {
  startInventorySlotsCount: number;
  maxInventorySlotsCount: number;
  minLevelForStorageTutorial?: number;
}
