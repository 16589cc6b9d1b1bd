import { changingParts, movingFromTask, partsOfWork, together } from '#assets/rooms/changingParts';
import { designedRoom } from '#assets/rooms/designedRoom';
import { design } from './art/design';

const on = (thing: string, part: string, fromTask: number) =>
  changingParts('ravaduTrophyRoom', design, thing, [{ part, fromTask }]);

export const { room, places, figure } = designedRoom('ravaduTrophyRoom', design, {
  moving: {
    TrophyStand: on('TrophyStand', 'cup', 4),
    TrophyStand2: on('TrophyStand2', 'football', 19),
    SideTable: on('SideTable', 'rose', 34),
  },
  story: together(
    partsOfWork('ravaduTrophyRoom', design, 'ashes', 'grate'),
    // In front of the grate, behind everybody who stands.
    movingFromTask('ravaduTrophyRoom', design, 'flame', 15_998, { skeleton: 'fire' }),
  ),
});
