import { designedRoom } from '#assets/rooms/designedRoom';
import { blinking, storyLayers, treatments } from '#assets/rooms/makeover';
import { design, RUDUR } from './art/design';

/**
 * What Rudur wears, task by task: curlers and glasses go, then towels come, and for a while a face mask. The
 * three items that end in `_Dirty` share one picture: how Rudur looks when she arrives.
 */
function makeover() {
  const { nodes = [], components = [] } = storyLayers([
    { item: 'Makeover2_Body' },
    { item: 'Makeover2_Underwear_Dirty', untilTask: 3 },
    { item: 'Makeover2_Makeup_Dirty', untilTask: 3 },
    { item: 'Makeover2_Hair_Dirty', fromTask: 1, untilTask: 3 },
    { item: 'Makeover2_Hair_Curlers', untilTask: 1 },
    { item: 'Makeover2_Glasses_0', untilTask: 2 },
    { item: 'Makeover2_Makeup_0', fromTask: 3 },
    { item: 'Makeover2_Acne', fromTask: 3, untilTask: 4 },
    { item: 'Makeover2_Towel', fromTask: 3 },
    { item: 'Makeover2_HeadTowel', fromTask: 3 },
    { item: 'Makeover2_Mask', fromTask: 4, untilTask: 5 },
  ]);
  return { nodes: [...nodes, ...treatments('makeoverRudurRoom1', RUDUR)], components };
}

export const { room, places, figure } = designedRoom('makeoverRudurRoom1', design, {
  moving: { Makeup: blinking('makeoverRudurRoom1'), Dirty: blinking('makeoverRudurRoom1') },
  story: makeover,
});
