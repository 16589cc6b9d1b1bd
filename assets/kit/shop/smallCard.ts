/** For one thing. */
export const SMALL_CARD = { width: 282, height: 420, fontSize: 56, paper: 'panels/cream', rise: 2 };
