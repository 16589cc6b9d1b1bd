/** Starts the effects of the makeover rooms. All but the podium take a callback for their end. */
export const MakeoverEvents = {
  RUN_SHOWER: 'makeover:runShower',
  APPLY_MASK: 'makeover:applyMask',
  WASH_OFF_MASK: 'makeover:washOffMask',
  APPLY_PERFUME: 'makeover:applyPerfume',
  /** Shows the finished look on the podium. */
  START_PODIUM: 'makeover:startPodiumAnimation',
} as const;
