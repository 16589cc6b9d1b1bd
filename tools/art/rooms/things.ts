import { COVERING_DETAIL, coverings, HALF_WIDTH } from '#assets/rooms/art/coverings';
import type { CoveringLook, FurnitureLook, Look, ThingArt, ThingsArt } from '#assets/rooms/art/look';
import { group, type Ink, type Picture, picture } from '../ui/draw';
import { drawFurniture } from './furniture';
import { fade } from './kit/wear';
import { cat } from './shapes/cat';
import { floor } from './shapes/floors';
import { mailbox } from './shapes/mailbox';
import { planter } from './shapes/planter';
import { tree } from './shapes/tree';
import { ceiling, roomWalls } from './shapes/walls';

function draw(ink: Ink, look: Look): string {
  switch (look.shape) {
    case 'walls':
      return roomWalls(ink, look);
    case 'floor':
      return floor(ink, look);
    case 'ceiling':
      return ceiling(ink, look);
    case 'cat':
      return cat(ink, look);
    case 'tree':
      return tree(ink, look);
    case 'planter':
      return planter(ink, look);
    case 'mailbox':
      return mailbox(ink, look);
    default:
      return look.isOld ? fade(ink, 'dust', (ink) => drawFurniture(ink, look)) : drawFurniture(ink, look);
  }
}

/** Space below the foot of a thing, for grass and shadow, or above a thing that hangs. */
export const FOOT = 16;

function thing({ width, height, zoom = 1, origin }: ThingArt, look: Look): Picture {
  const y = { top: FOOT, middle: height / 2, foot: height - FOOT }[origin ?? 'foot'];
  return picture(width * zoom, height * zoom, (ink) =>
    group({ move: `scale(${zoom}) translate(${width / 2} ${y})` }, draw(ink, look)),
  );
}

/** The left half of the walls, the floor or the ceiling. */
function coveringPicture(look: CoveringLook): Picture {
  const { top, height } = coverings[look.shape];
  return picture(HALF_WIDTH * COVERING_DETAIL, Math.round(height * COVERING_DETAIL), (ink) =>
    group({ move: `scale(${COVERING_DETAIL}) translate(${HALF_WIDTH} ${-top})` }, draw(ink, look)),
  );
}

/** An old piece of furniture has the paints of the first new one. */
const looksOf = ({ looks: [former, ...looks] }: ThingArt): Look[] => [
  'isOld' in former ? ({ ...looks[0], ...former } as FurnitureLook) : former,
  ...looks,
];

/** Pictures such as `things/Tree-2`: how each thing was, then what there is to choose from. */
export const thingPictures = (things: ThingsArt): Record<string, Picture> =>
  Object.fromEntries(
    Object.entries(things).flatMap(([name, art]) => {
      const pictures =
        'looks' in art ? looksOf(art).map((look) => thing(art, look)) : art.map(coveringPicture);
      return pictures.map((drawn, variant) => [`things/${name}-${variant}`, drawn]);
    }),
  );
