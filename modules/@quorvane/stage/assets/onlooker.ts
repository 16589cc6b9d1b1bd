/**
 * Whether somebody looks at the screen. A game played only by commands needs no pictures until a photo is
 * taken.
 */
export const onlooker = { isThere: true };
