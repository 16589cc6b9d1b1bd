/** The stores know the packs by these names. The last pack contains the others. */
export const dartPackIds = [
  'eventprecisethrowsmallpack',
  'eventprecisethrowsmediumpack',
  'eventprecisethrowsbigpack',
  'eventprecisethrowsallthreepack',
] as const;
