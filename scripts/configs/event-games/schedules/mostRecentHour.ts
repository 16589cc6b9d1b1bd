/** Returns when the current day began, if days begin at `hour`. */
export function mostRecentHour(hour: number): Date {
  const date = new Date();
  if (date.getHours() < hour) date.setDate(date.getDate() - 1);
  date.setHours(hour, 0, 0, 0);
  return date;
}
