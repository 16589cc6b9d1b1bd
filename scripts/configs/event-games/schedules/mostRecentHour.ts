/** When the present day began, for days that begin at that hour. */
export function mostRecentHour(hour: number): Date {
  const date = new Date();
  if (date.getHours() < hour) date.setDate(date.getDate() - 1);
  date.setHours(hour, 0, 0, 0);
  return date;
}
