import { type Entry, small, toLook } from '#assets/merge/art/brush';
import type { CardPage } from '#assets/merge/art/cardPage';
import { type CardSetName, cardSets } from '#scripts/configs/card-collection/cardSets';
import { compose } from '../compose';
import type { DrawnPicture } from '../recipe';
import { deep, pale } from '../shapes/pen';
import { box, contentOf, group, path, picture, round } from '../ui/draw';

interface Stage {
  width: number;
  height: number;
  /** Height of the upper part, which the plate with the name doesn't cover. */
  free: number;
}

const CARD: Stage = { width: 232, height: 232, free: 232 };
const COVER: Stage = { width: 248, height: 200, free: 148 };

const RAYS = 14;

/** Returns rays that are as wide as the gaps between them. */
function raysFrom(x: number, y: number, length: number): string {
  const tip = (index: number): string => {
    const angle = (index * Math.PI) / RAYS;
    return `${round(x + length * Math.cos(angle))} ${round(y + length * Math.sin(angle))}`;
  };
  return Array.from({ length: RAYS }, (_, ray) => `M${x} ${y}L${tip(2 * ray)}L${tip(2 * ray + 1)}Z`).join('');
}

/** Draws something with light behind it, on the colour of its page. */
function onStage({ width, height, free }: Stage, colour: string, entry: Entry): DrawnPicture {
  const size = Math.min(width, free);
  const look = toLook(entry);
  // The plate covers the lower part of a cover, so the thing fills the rest more than it fills a card.
  const thing = compose({
    width: size,
    height: size,
    look: { ...look, layers: small(look, free < height ? 0.96 : 0.86) },
  });
  return picture(width, height, (ink) => {
    const frame = box(0, 0, width, height, 22, { fill: '#fff' });
    return [
      group(
        { clip: ink.clip(frame) },
        box(0, 0, width, height, 0, { fill: ink.down(pale(colour, 0.62), pale(colour, 0.3)) }),
        path(raysFrom(width / 2, free / 2, width + height), { fill: 'rgba(255,255,255,0.2)' }),
        box(0, 0, width, height, 0, { fill: ink.round('#fff/0.6', '#fff/0.05', '#fff/0') }),
        box(0, height * 0.8, width, height * 0.3, 0, {
          fill: ink.down(`${colour}/0`, `${deep(colour)}/0.35`),
        }),
      ),
      group({ move: `translate(${(width - size) / 2} 0)` }, contentOf(thing)),
    ];
  });
}

/** All cards and covers of a season, by their ids. */
export function cardPictures(season: CardSetName, pages: readonly CardPage[]): Record<string, DrawnPicture> {
  const { cards, collections } = cardSets[season];
  const entries = pages.flatMap((page) => page.cards);
  if (entries.length !== cards.length || pages.length !== collections.length)
    throw new Error(
      `${season} has ${cards.length} cards on ${collections.length} pages, but ${entries.length} on ${pages.length} are drawn`,
    );
  const colourOf = (id: string) => collections.find((page) => page.id === id)!.accentColor;
  return Object.fromEntries([
    ...cards.map(({ id, collectionId }, index) => [
      `cards/${id}`,
      onStage(CARD, colourOf(collectionId), entries[index]!),
    ]),
    ...collections.map(({ id, accentColor }, index) => [
      `collections/${id}`,
      onStage(COVER, accentColor, pages[index]!.cover),
    ]),
  ]);
}
