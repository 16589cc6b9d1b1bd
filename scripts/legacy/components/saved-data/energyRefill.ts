export interface EnergyRecovery {
  /** Milliseconds since 1970, from which the next unit is counted. */
  startTime: number;
}

interface Refill {
  /** Whole units of time that have passed; negative when the device's clock was set back. */
  units: number;
  /** To be saved. Only moved on by the units that the player gets, which are at most the missing ones. */
  recovery: EnergyRecovery;
}

/**
 * Counts the energy that has come back since `startTime`: one for every `unit` milliseconds, even if less is
 * missing. Time that is left over counts for the next one.
 */
export function refillSince(
  { startTime }: EnergyRecovery,
  now: number,
  missing: number,
  unit: number,
): Refill {
  const units = Math.floor((now - startTime) / unit);
  return { units, recovery: { startTime: startTime + Math.min(missing, units) * unit } };
}
