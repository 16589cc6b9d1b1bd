/** Effects of the makeover rooms. All but the podium take a callback. */
export const MakeoverEvents = {
  RUN_SHOWER: 'makeover:runShower',
  APPLY_MASK: 'makeover:applyMask',
  WASH_OFF_MASK: 'makeover:washOffMask',
  APPLY_PERFUME: 'makeover:applyPerfume',
  START_PODIUM: 'makeover:startPodiumAnimation',
} as const;
