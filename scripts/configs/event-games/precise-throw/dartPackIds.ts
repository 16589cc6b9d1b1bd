/** Stores know the packs by these names. The last one holds what is in the others. */
export const dartPackIds = [
  'eventprecisethrowsmallpack',
  'eventprecisethrowsmediumpack',
  'eventprecisethrowsbigpack',
  'eventprecisethrowsallthreepack',
] as const;
