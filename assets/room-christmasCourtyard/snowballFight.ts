import { Button, Label, make, type Node, node } from '@quorvane/stage';
import { callOnTap } from '#assets/kit/merge/callOnTap';
import { sheet } from '#assets/kit/pictures';
import { at } from '#assets/kit/place';
import { text } from '#assets/kit/texts';
import { piece } from '#assets/rooms/pieces';
import { christmasCourtyardSnowballFightMetaComponent } from '#scripts/legacy/components/meta/rooms/christmasCourtyardSnowballFightMetaComponent';

/**
 * A large button that throws a snowball. Above it is the progress of the fight, such as "2/5". The button is
 * scaled to half its size, because the room around it is scaled to twice its size.
 */
export function snowballFight(): Node {
  const fight = make(christmasCourtyardSnowballFightMetaComponent);
  // In front of all furniture, and of the room's light.
  const place = node({ name: 'snowballFight', zIndex: 30_000, components: [fight] });
  const counter = text('amount', { name: 'counter', y: 150, label: { fontSize: 72 } });
  const interfaceNode = node({
    name: 'throw',
    width: 216,
    height: 216,
    scale: 0.5,
    active: false,
    opacity: 0,
    components: [
      sheet('buttons/round-blue'),
      make(Button, { transition: 'scale' }),
      at({ bottom: 24, horizontalCenter: 0 }),
    ],
    children: [piece({ picture: 'room-christmasCourtyard/scene/snowball', y: 10 }), counter],
  });
  const ball = piece({ picture: 'room-christmasCourtyard/scene/snowball', scale: 0.2, active: false });
  callOnTap(interfaceNode, fight, 'onPlayButton');
  place.addChild(interfaceNode);
  place.addChild(ball);
  Object.assign(fight, { ball, interfaceNode, counterLabel: counter.getComponent(Label) });
  return place;
}
