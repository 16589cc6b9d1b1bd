/** Items that show the picture of another one, by name. At present, all have their own. */
export const mergeItemsSpriteLinks: Readonly<Record<string, string>> = {};
