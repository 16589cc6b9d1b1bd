import type { Hand } from '#tools/play/Hand';

/**
 * Scrolls through the shop until these words are visible, on a page that is 844 wide. Drags above the cards,
 * where nothing can be bought by accident.
 */
export async function scrollShopTo(hand: Hand, words: string): Promise<void> {
  for (let pulls = 0; pulls < 20; pulls++) {
    // What isn't found is assumed to be far to the right.
    const x = (await hand.find(words))?.x ?? 9999;
    if (x > 80 && x < 800) return;
    const distance = Math.max(-300, Math.min(300, x - 420));
    await hand.drag({ x: 420 + distance / 2, y: 97 }, { x: 420 - distance / 2, y: 97 });
    await hand.run(2);
  }
  throw new Error(`"${words}" is not in the shop`);
}

/** Returns where the price nearest to a group's header is. */
export async function priceBelow(hand: Hand, group: string) {
  const { x } = (await hand.find(group))!;
  // `look` has lines such as "[group/cards/offer/buy/button] 300,210 $1.99".
  const found = (await hand.look()).matchAll(/offer\/buy\/button\] (\d+),(\d+)/g);
  const prices = [...found].map((price) => ({ x: Number(price[1]), y: Number(price[2]) }));
  return prices.reduce((near, price) => (Math.abs(price.x - x) < Math.abs(near.x - x) ? price : near));
}
