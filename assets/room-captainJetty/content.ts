import { make, node } from '@quorvane/stage';
import { captainJettyYachtControllerMetaComponent } from '#scripts/legacy/components/meta/rooms/captainJettyYachtControllerMetaComponent';
import { DETAIL } from '../rooms/art/design';
import { designedRoom } from '../rooms/designedRoom';
import { piece } from '../rooms/pieces';
import { design } from './art/design';

/** It lies behind the jetty until the story sends it away. */
function yacht() {
  const [berth, away, outside] = [290, -900, 900].map((x) => node({ x, y: 20 }));
  const picture = piece({ picture: 'room-captainJetty/scene/yacht', scale: 1 / DETAIL.thing });
  const points = { stopPoint: berth!, stopPointGoTrip: away!, offScreenPoint: outside!, moveSpeed: '300' };
  const controller = make(captainJettyYachtControllerMetaComponent, points);
  const boat = node({
    name: 'yacht',
    x: 290,
    y: 20,
    zIndex: 3000,
    children: [picture, node({ components: [controller] })],
  });
  return { nodes: [berth!, away!, outside!, boat] };
}

export const { room, places, figure } = designedRoom('captainJetty', design, { story: yacht });
