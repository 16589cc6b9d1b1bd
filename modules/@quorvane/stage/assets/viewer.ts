/**
 * `isWatching` is false while tests and commands play the game unseen: it then draws nothing and loads no
 * pictures, except for screenshots.
 */
export const viewer = { isWatching: true };
