/** Item ids stand in saved games. */
export const metaItemsEnum: Record<string, number> = {};
