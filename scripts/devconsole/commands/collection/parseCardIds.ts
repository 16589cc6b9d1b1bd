/** More would only keep the game busy. */
const MAX_CARDS = 1000;

/** "3*2|7" is the third card twice, and the seventh. */
function parseCardIds(text: string): string[] {
  return text.split('|').flatMap((piece) => {
    const [id = '', count = '1'] = piece.trim().split('*');
    const copies = Math.min(Math.ceil(Number(count.trim())) || 0, MAX_CARDS);
    return new Array<string>(Math.max(0, copies)).fill(id.trim());
  });
}

export const CollectionGameDevConsoleUtils = { parseCardIds };
