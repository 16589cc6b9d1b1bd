/** Day and night in the rooms that have both. */
export const NightEvents = {
  /**
   * The room must show day or night, depending on its tasks. Options: with `animate`, the change is gradual;
   * with `forceDayTime`, it becomes day in any case.
   */
  CHECK_TIME: 'room:checkTime',
  /** It may have become day or night, so lamps must turn on or off. */
  CHECK_LIGHTS: 'room:checkLightSources',
} as const;
