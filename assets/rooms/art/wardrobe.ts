import { type BuildLook, build, onThing, type RoomDesign, type Row, stands } from './design';
import type { PaintName } from './paints';
import type { Spot } from './space';

type Look = readonly [name: string, main: PaintName, trim?: PaintName, accent?: PaintName];

const made = ([name, main, trim, accent]: Look): BuildLook => build(`own/${name}`, main, trim, accent);

/** Fits the doll on which all clothes are drawn to the rooms. Its layers only match at the same scale. */
const SIZE = 0.93;

/**
 * A layer that the player chooses. `plain` is worn if the player hasn't completed the previous one of the
 * three rooms in which this person gets dressed.
 */
const worn =
  (spot: Spot) =>
  (looks: readonly Look[], plain: Look = ['nothing', 'white']): Row =>
    onThing(spot[0], spot[1], 0, looks.map(made), { size: SIZE, before: made(plain), isUnseen: true });

/** A layer that the story puts on and takes off. `first` is 1 if the name of its only look ends in `_1`. */
export const layer = (spot: Spot, look: Look, first?: 1): Row =>
  onThing(spot[0], spot[1], 0, [made(look)], {
    size: SIZE,
    before: 'nothing',
    isUnseen: true,
    ...(first && { first }),
  });

/** The person who gets dressed. `first` is 1 if the item's name ends in `_1`. */
export const figure = (spot: Spot, first?: 1): Row =>
  stands(spot[0], spot[1], [made(['body', 'white'])], {
    size: SIZE,
    before: 'nothing',
    ...(first && { first }),
  });

const isOfFigure = ({ isUnseen, looks: [look] }: Row): boolean =>
  isUnseen === true || (look !== undefined && 'build' in look && look.build === 'own/body');

const rowsOfRoom = <R extends Row>(rows: Readonly<Record<string, R>>): Record<string, R> =>
  Object.fromEntries(Object.entries(rows).filter(([, row]) => !isOfFigure(row)));

/** Returns the room without the person who gets dressed there. */
export const withoutFigure = (design: RoomDesign): RoomDesign => ({
  ...design,
  things: rowsOfRoom(design.things),
  fixed: rowsOfRoom(design.fixed),
});

/** Three styles: roses, a night in town, by the sea. Underwear has six looks. The rear layers come first. */
export function doraviWears(spot: Spot): Record<string, Row> {
  const on = worn(spot);
  return {
    Makeup: on(
      [
        ['rosyLook', 'rose'],
        ['boldLook', 'plum'],
        ['starryLook', 'teal'],
      ],
      ['face', 'white'],
    ),
    Underwear: on(
      [
        ['heartVest', 'blush', 'rose', 'white'],
        ['dottedVest', 'lilac', 'plum', 'white'],
        ['stripedVest', 'sky', 'blue', 'white'],
        ['dottedVest', 'mint', 'teal', 'white'],
        ['stripedVest', 'peach', 'coral', 'white'],
        ['heartVest', 'mustard', 'copper', 'white'],
      ],
      ['plainVest', 'cream', 'sand'],
    ),
    Shoes: on(
      [
        ['pumps', 'rose', 'wine', 'white'],
        ['boots', 'plum', 'dark', 'gold'],
        ['sneakers', 'white', 'blue', 'coral'],
      ],
      ['pumps', 'brick', 'walnut', 'cream'],
    ),
    Bottom: on(
      [
        ['skirt', 'rose', 'wine', 'cream'],
        ['trousers', 'navy', 'gold', 'lilac'],
        ['longSkirt', 'sky', 'blue', 'white'],
      ],
      ['skirt', 'navy', 'navy', 'navy'],
    ),
    Top: on(
      [
        ['blouse', 'white', 'blush', 'rose'],
        ['jacket', 'plum', 'lilac', 'gold'],
        ['sweater', 'mustard', 'coral', 'white'],
      ],
      ['sweater', 'teal', 'mint', 'mint'],
    ),
    Bracelets: on([
      ['pearls', 'cream'],
      ['bangles', 'gold', 'plum'],
      ['watch', 'coral', 'white'],
    ]),
    Neck: on([
      ['beads', 'cream', 'rose', 'rose'],
      ['pendant', 'gold', 'gold', 'plum'],
      ['scarf', 'coral', 'white'],
    ]),
    Hair: on(
      [
        ['longHair', 'copper'],
        ['bobHair', 'wine'],
        ['bunHair', 'mustard'],
      ],
      ['plainHair', 'copper'],
    ),
    Earrings: on([
      ['drops', 'rose', 'rose', 'gold'],
      ['hoops', 'gold'],
      ['stars', 'coral'],
    ]),
    Bag: on([
      ['handbag', 'rose', 'gold', 'gold'],
      ['satchel', 'plum', 'lilac', 'gold'],
      ['basket', 'honey', 'walnut', 'coral'],
    ]),
  };
}

/** Three styles: jazz in gold, denim and neon, flowers in the hair. Underwear has six looks. */
export function rudurWears(spot: Spot): Record<string, Row> {
  const on = worn(spot);
  return {
    Makeup: on(
      [
        ['boldLook', 'plum'],
        ['starryLook', 'teal'],
        ['rosyLook', 'rose'],
      ],
      ['face', 'white'],
    ),
    Underwear: on(
      [
        ['dottedVest', 'mustard', 'copper', 'white'],
        ['stripedVest', 'teal', 'navy', 'white'],
        ['heartVest', 'coral', 'wine', 'white'],
        ['stripedVest', 'lilac', 'plum', 'white'],
        ['dottedVest', 'blue', 'navy', 'white'],
        ['heartVest', 'mint', 'teal', 'white'],
      ],
      ['plainVest', 'cream', 'sand'],
    ),
    Tights: on([
      ['tights', 'dark'],
      ['stripedTights', 'blue', 'navy', 'rose'],
      ['dottedTights', 'green', 'teal', 'cream'],
    ]),
    Shoes: on(
      [
        ['pumps', 'gold', 'copper', 'white'],
        ['sneakers', 'rose', 'white', 'blue'],
        ['boots', 'walnut', 'mustard', 'cream'],
      ],
      ['sneakers', 'brick', 'white', 'cream'],
    ),
    Bottom: on(
      [
        ['longSkirt', 'mustard', 'copper', 'cream'],
        ['skirt', 'blue', 'navy', 'rose'],
        ['trousers', 'coral', 'wine', 'mustard'],
      ],
      ['trousers', 'navy', 'dark', 'navy'],
    ),
    Top: on(
      [
        ['jacket', 'dark', 'cream', 'gold'],
        ['sweater', 'teal', 'navy', 'rose'],
        ['blouse', 'cream', 'mustard', 'coral'],
      ],
      ['sweater', 'mustard', 'cream', 'cream'],
    ),
    Bracelets: on([
      ['bangles', 'gold', 'copper'],
      ['watch', 'rose', 'sky'],
      ['pearls', 'cream'],
    ]),
    Neck: on([
      ['pendant', 'gold', 'gold', 'teal'],
      ['beads', 'rose', 'sky', 'sky'],
      ['scarf', 'green', 'cream'],
    ]),
    Hair: on(
      [
        ['curls', 'dark'],
        ['bandHair', 'rose'],
        ['greatHair', 'walnut'],
      ],
      ['plainHair', 'dark'],
    ),
    Earrings: on([
      ['hoops', 'gold'],
      ['stars', 'rose'],
      ['drops', 'coral', 'coral', 'mustard'],
    ]),
    Glasses: on([
      ['roundGlasses', 'gold'],
      ['catGlasses', 'rose', 'rose', 'white'],
      ['squareGlasses', 'teal'],
    ]),
    Bag: on([
      ['handbag', 'gold', 'copper', 'cream'],
      ['satchel', 'blue', 'rose', 'white'],
      ['basket', 'honey', 'walnut', 'coral'],
    ]),
  };
}
