export const NightEvents = {
  /** { animate, forceDayTime } */
  CHECK_TIME: 'room:checkTime',
  CHECK_LIGHTS: 'room:checkLightSources',
} as const;
