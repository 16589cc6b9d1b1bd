/** Returns milliseconds since 1970; null for a missing or invalid date. */
export function timeOf(date: Date | number | string | null | undefined): number | null {
  if (date === null || date === undefined) return null;
  const time = new Date(date).getTime();
  return Number.isNaN(time) ? null : time;
}
