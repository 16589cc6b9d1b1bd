/** A dialog line goes from `SpotlightOff` to `Positioning`, `SpotlightOn`, `ShowingText`, `TextEndShown`. */
export const dialogManagerState = {
  Positioning: 0,
  ShowingText: 1,
  SpotlightOff: 2,
  SpotlightOn: 3,
  TextEndShown: 4,
} as const;
