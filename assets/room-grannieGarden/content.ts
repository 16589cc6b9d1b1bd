import { make } from '@quorvane/stage';
import { designedRoom } from '#assets/rooms/designedRoom';
import { piece } from '#assets/rooms/pieces';
import { GrannieGardenSceneMetaComponent } from '#scripts/meta/components/rooms/GrannieGardenSceneMetaComponent';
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
