import { Component, component, make, node } from '@quorvane/stage';
import { DETAIL } from '#assets/rooms/art/design';
import { partsOfWork, together } from '#assets/rooms/changingParts';
import { designedRoom } from '#assets/rooms/designedRoom';
import { guestAfter } from '#assets/rooms/partyParts';
import { piece } from '#assets/rooms/pieces';
import { captainJettyYachtControllerMetaComponent } from '#scripts/legacy/components/meta/rooms/captainJettyYachtControllerMetaComponent';
import { isTaskDone } from '#scripts/legacy/components/room-scene/currentRoom';
import { design } from './art/design';

/** Where the yacht lies at the jetty: people on board then stand on its deck. */
const BERTH = 200;
/** Where the yacht waits, beyond the right edge of the picture. */
const OUTSIDE = 900;
/** Where the yacht sails when it leaves, beyond the left edge. */
const AWAY = -900;
/** The task with which the yacht and William arrive. */
const ARRIVAL = 6;
/**
 * Where the controller is within the yacht. To find out how long a trip takes, it uses this as the place in
 * the room where the trip begins. In the middle between `BERTH` and `AWAY`, both trips take equally long.
 */
const MIDDLE = -350;

/** Keeps the yacht out at sea until the story calls it. */
@component('yachtMooring')
class YachtMooring extends Component {
  override onLoad(): void {
    if (!isTaskDone(ARRIVAL)) this.node.x = OUTSIDE;
  }
}

/** From its arrival on, the yacht lies behind the jetty, until the story sends it away. */
function yacht() {
  const [berth, away, outside] = [BERTH, AWAY, OUTSIDE].map((x) => node({ x, y: 20 }));
  const picture = piece({ picture: 'room-captainJetty/scene/yacht', scale: 1 / DETAIL.thing });
  const points = { stopPoint: berth!, stopPointGoTrip: away!, offScreenPoint: outside!, moveSpeed: '200' };
  const controller = make(captainJettyYachtControllerMetaComponent, points);
  const boat = node({
    name: 'yacht',
    x: BERTH,
    y: 20,
    zIndex: 3000,
    components: [make(YachtMooring)],
    children: [picture, node({ x: MIDDLE, y: 20, components: [controller] })],
  });
  return { nodes: [berth!, away!, outside!, boat] };
}

export const { room, places, figure } = designedRoom('captainJetty', design, {
  people: { William: guestAfter(ARRIVAL) },
  story: together(partsOfWork('captainJetty', design, 'newPlanks'), yacht),
});
