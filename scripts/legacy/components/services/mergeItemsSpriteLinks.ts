/** Items that show the picture of another one, by name. All others have their own. */
export const mergeItemsSpriteLinks: Readonly<Record<string, string>> = {};
