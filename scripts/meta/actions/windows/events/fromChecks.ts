import { opensDuring } from '#scripts/common/opensDuring';

/** For windows that the checks of a scene ask for. */
export const fromChecks = opensDuring.checks;
