/** Of one card. More would only keep the game busy. */
const MAX_COPIES = 1000;

/** "3*2|7" is card 3 twice, and card 7. */
function parseCardIds(text: string): string[] {
  return text.split('|').flatMap((piece) => {
    const [id = '', count = '1'] = piece.trim().split('*');
    const copies = Math.min(Math.ceil(Number(count.trim())) || 0, MAX_COPIES);
    return new Array<string>(Math.max(0, copies)).fill(id.trim());
  });
}

export const CollectionGameDevConsoleUtils = { parseCardIds };
