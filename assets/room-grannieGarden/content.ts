import { make } from '@quorvane/stage';
import { GrannieGardenSceneMetaComponent } from '#scripts/meta/components/rooms/GrannieGardenSceneMetaComponent';
import { designedRoom } from '../rooms/designedRoom';
import { piece } from '../rooms/pieces';
import { design } from './art/design';

/** It gets dark after the tea with Grannie. */
function evening() {
  const _darkNode = piece({
    picture: 'room-grannieGarden/scene/evening',
    scale: 20,
    // Darkens the garden, but not the people and things in it.
    zIndex: 8800,
    active: false,
  });
  return { nodes: [_darkNode], components: [make(GrannieGardenSceneMetaComponent, { _darkNode })] };
}

export const { room, places, figure } = designedRoom('grannieGarden', design, { story: evening });
