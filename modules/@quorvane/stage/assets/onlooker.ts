/** Whether somebody looks at the screen. Otherwise the game only needs pictures for screenshots. */
export const onlooker = { isThere: true };
