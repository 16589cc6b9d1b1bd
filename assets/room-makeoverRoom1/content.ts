import { designedRoom } from '#assets/rooms/designedRoom';
import { blinking, storyLayers, treatments } from '#assets/rooms/makeover';
import { DORAVI, design } from './art/design';

/** What Doravi wears, task by task: dirty working clothes, then towels, and for a while a face mask. */
function makeover() {
  const { nodes = [], components = [] } = storyLayers([
    { item: 'Makeover_Dirty_1', untilTask: 1 },
    { item: 'Makeover_Body_1', fromTask: 1 },
    { item: 'Makeover_Acne_1', fromTask: 1, untilTask: 2 },
    { item: 'Makeover_Makeup_0', fromTask: 1 },
    { item: 'Makeover_Towel_1', fromTask: 1 },
    { item: 'Makeover_HeadTowel_1', fromTask: 1 },
    { item: 'Makeover_Mask_1', fromTask: 2, untilTask: 3 },
  ]);
  return { nodes: [...nodes, ...treatments('makeoverRoom1', DORAVI)], components };
}

export const { room, places, figure } = designedRoom('makeoverRoom1', design, {
  moving: { Makeup: blinking('makeoverRoom1'), Dirty: blinking('makeoverRoom1') },
  story: makeover,
});
