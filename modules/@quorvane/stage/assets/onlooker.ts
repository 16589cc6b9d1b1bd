/** Whether somebody looks at the screen. Who only plays by commands needs no pictures until he takes a photo. */
export const onlooker = { isThere: true };
