import { character } from '#assets/rooms/characters';
import { designedRoom } from '#assets/rooms/designedRoom';
import type { RoomContent } from '#assets/rooms/roomModules';
import { design, HORSE } from './art/design';

/** The horse is treated as a character: the story calls it, washes it and lets it be petted. */
const horse = () =>
  character('Farm_Competition_Horse_0', ...HORSE, {
    isRoomOwner: true,
    isDesigner: true,
    ...(content.figure && { size: content.figure }),
  });

const content: RoomContent = designedRoom('farmCompetition', design, { story: () => ({ nodes: [horse()] }) });

export const { room, places, figure } = content;
