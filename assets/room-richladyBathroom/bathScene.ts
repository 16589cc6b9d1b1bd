import { make, node } from '@quorvane/stage';
import type { StoryParts } from '#assets/rooms/decoratedRoom';
import { type Piece, piece, skeletonAt } from '#assets/rooms/pieces';
import { BathTasks } from '#scripts/legacy/components/room-scene/rooms/bathScene';
import { richLadyBathSceneBathtubMetaComponent } from '#scripts/legacy/components/room-scene/rooms/richLadyBathSceneBathtubMetaComponent';
import { richLadyBathSceneItemMetaComponent } from '#scripts/legacy/components/room-scene/rooms/richLadyBathSceneItemMetaComponent';
import { richLadyBathSceneMetaComponent } from '#scripts/legacy/components/room-scene/rooms/richLadyBathSceneMetaComponent';

const BUNDLE = 'room-richladyBathroom';
const PLACE_CANDLES = 22;
/** In front of the tub, which is in `backLayer10`, and behind everybody who walks about. */
const OVER_TUB = 10_900;

const skeleton = (name: string) => skeletonAt(`${BUNDLE}/scene/${name}`);

/** The last tasks: the bath is run, candles are lit, and Doravi lies in the foam. `rim` is the tub's edge. */
export function bathScene(rim: { x: number; y: number }): StoryParts {
  const items: richLadyBathSceneItemMetaComponent[] = [];
  const prop = (requiredTaskId: number, place: Piece) => {
    const item = make(richLadyBathSceneItemMetaComponent, { requiredTaskId });
    items.push(item);
    const made = piece({ zIndex: OVER_TUB + 20, ...place, picture: `${BUNDLE}/scene/${place.picture}` });
    return made.attach(item);
  };
  const [doraviSpine, waterStream] = [skeleton('bath'), skeleton('running-stream')];
  const doraviMask = node({ name: 'doravi', ...rim, active: false, components: [doraviSpine] });
  const waterMask = node({
    name: 'water',
    x: rim.x - 160,
    y: rim.y + 30,
    active: false,
    components: [waterStream],
  });
  const tub = make(richLadyBathSceneBathtubMetaComponent, {
    waterMask,
    doraviMask,
    waterStream,
    doraviSpine,
  });
  const mainNode = node({
    name: 'bathScene',
    zIndex: OVER_TUB,
    components: [tub],
    children: [waterMask, doraviMask],
  });
  // Over the whole room, and brightest between the candles.
  const dusk = prop(PLACE_CANDLES, { picture: 'shade', x: rim.x + 60, y: rim.y, scale: 8, zIndex: 25_000 });
  const props = [
    dusk,
    prop(PLACE_CANDLES, { picture: 'candles', x: rim.x - 170, y: rim.y - 235, foot: 14, scale: 1.1 }),
    prop(PLACE_CANDLES, {
      picture: 'candles',
      x: rim.x + 300,
      y: rim.y - 270,
      foot: 14,
      scale: 1.1,
      flip: true,
    }),
    prop(BathTasks.RELAX, { picture: 'petals', x: rim.x, y: rim.y - 6 }),
  ];
  return {
    nodes: [mainNode, ...props],
    components: [
      make(richLadyBathSceneMetaComponent, {
        items,
        mainNode,
        shade: dusk.getComponent(richLadyBathSceneItemMetaComponent),
      }),
    ],
  };
}
