import { sdks } from '#scripts/sdks/sdks';

export const controlsHelper = {
  /** Whether the developer's controls may be offered. */
  isAvailable: (): boolean => sdks.social.isTester(),
};
