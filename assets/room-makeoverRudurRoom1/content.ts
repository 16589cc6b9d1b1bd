import { designedRoom } from '../rooms/designedRoom';
import { blinking, storyLayers, treatments } from '../rooms/makeover';
import { design, RUDUR } from './art/design';

/** Curlers, glasses and a tired face go one after the other. */
function evening() {
  const { nodes = [], components = [] } = storyLayers([
    { item: 'Makeover2_Body' },
    { item: 'Makeover2_Underwear_Dirty', until: 3 },
    { item: 'Makeover2_Makeup_Dirty', until: 3 },
    { item: 'Makeover2_Hair_Dirty', from: 1, until: 3 },
    { item: 'Makeover2_Hair_Curlers', until: 1 },
    { item: 'Makeover2_Glasses_0', until: 2 },
    { item: 'Makeover2_Makeup_0', from: 3 },
    { item: 'Makeover2_Acne', from: 3, until: 4 },
    { item: 'Makeover2_Towel', from: 3 },
    { item: 'Makeover2_HeadTowel', from: 3 },
    { item: 'Makeover2_Mask', from: 4, until: 5 },
  ]);
  return {
    nodes: [...nodes, blinking('makeoverRudurRoom1', RUDUR), ...treatments('makeoverRudurRoom1', RUDUR)],
    components,
  };
}

export const { room, places, figure } = designedRoom('makeoverRudurRoom1', design, { story: evening });
