import { make, type Node, node } from '@quorvane/stage';
import { projection } from '#assets/rooms/art/space';
import { designedRoom } from '#assets/rooms/designedRoom';
import { piece } from '#assets/rooms/pieces';
import { ChampionshipRoomTrophyComponent } from '#scripts/meta/modules/championship/components/ChampionshipRoomTrophyComponent';
import { CASE, design } from './art/design';

/** The number of trophies that brings each cup, from the lower left to the upper right. */
const TROPHIES_NEEDED = [
  [1, 2, 3, 5],
  [7, 10, 13, 16],
  [20, 25, 30, 40],
];
const METALS = ['bronze', 'silver', 'gold'];

function trophies(): { nodes: Node[] } {
  const { onGround, toPicture } = projection(design.space);
  const [middle, , z] = onGround(CASE.at);
  const gap = CASE.width / TROPHIES_NEEDED[0]!.length;
  const nodes = TROPHIES_NEEDED.flatMap((row, shelf) =>
    row.map((_trophyLevel, i) => {
      const [x, y] = toPicture([middle + (i - (row.length - 1) / 2) * gap, CASE.shelves[shelf]!, z]);
      return node({
        x,
        y,
        // Behind everybody who stands.
        zIndex: 15_950,
        components: [make(ChampionshipRoomTrophyComponent, { _trophyLevel })],
        children: [piece({ picture: `resources/ui/medals/cup-${METALS[shelf]}`, foot: 30, scale: 0.17 })],
      });
    }),
  );
  return { nodes };
}

export const { room, places, figure } = designedRoom('officeTrophy', design, { story: trophies });
