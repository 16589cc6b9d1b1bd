import { sdks } from '#scripts/sdks/sdks';

export const controlsHelper = {
  /** Whether the developer console can be opened. */
  isAvailable: (): boolean => sdks.social.isTester(),
};
