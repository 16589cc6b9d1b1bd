import type { CountProgress } from './MetaHelper';

/** Loads tables and keeps them. */
export interface GameHelper {
  getResource(
    path: string,
    done: (error: unknown, content: unknown) => void,
    warnIfNotCached?: boolean,
    progress?: CountProgress,
  ): void;
}
