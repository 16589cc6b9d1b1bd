import { flagsOfChecks } from '#scripts/common/GameFlags';

/** For windows that the checks of a scene ask for. */
export const fromChecks = { ignoreBlockingGameFlags: flagsOfChecks };
