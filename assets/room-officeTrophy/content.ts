import { make, type Node, node } from '@quorvane/stage';
import { ChampionshipRoomTrophyComponent } from '#scripts/meta/modules/championship/components/ChampionshipRoomTrophyComponent';
import { projection } from '../rooms/art/space';
import { designedRoom } from '../rooms/designedRoom';
import { piece } from '../rooms/pieces';
import { CASE, design } from './art/design';

/** How many trophies each cup needs, from the lower left to the upper right. */
const cups = [
  [1, 2, 3, 5],
  [7, 10, 13, 16],
  [20, 25, 30, 40],
];
const METALS = ['bronze', 'silver', 'gold'];

function trophies(): { nodes: Node[] } {
  const { onGround, toPicture } = projection(design.space);
  const [middle, , z] = onGround(CASE.at);
  const gap = CASE.width / cups[0]!.length;
  const nodes = cups.flatMap((row, level) =>
    row.map((_trophyLevel, i) => {
      const [x, y] = toPicture([middle + (i - 1.5) * gap, CASE.shelves[level]!, z]);
      return node({
        x,
        y,
        zIndex: 15_950,
        components: [make(ChampionshipRoomTrophyComponent, { _trophyLevel })],
        children: [piece({ picture: `resources/ui/medals/cup-${METALS[level]}`, foot: 30, scale: 0.17 })],
      });
    }),
  );
  return { nodes };
}

export const { room, places, figure } = designedRoom('officeTrophy', design, { story: trophies });
