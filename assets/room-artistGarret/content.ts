import { make, type Node } from '@quorvane/stage';
import {
  roomNeutralHidderTaskMetaComponent,
  taskNeutralInfo,
} from '#scripts/legacy/components/room-scene/rooms/roomNeutralHidderTaskMetaComponent';
import { DETAIL, spotOf } from '../rooms/art/design';
import { designedRoom } from '../rooms/designedRoom';
import { piece } from '../rooms/pieces';
import { design } from './art/design';

/** Tom paints with these tasks: each state of his picture takes the place of the one before. */
const states = [
  { part: 'blank', until: 12 },
  { part: 'begun', from: 12, until: 18 },
  { part: 'continued', from: 18, until: 22 },
  { part: 'finished', from: 22 },
];

function canvases(): { nodes: Node[] } {
  const [x, y] = spotOf(design, design.things['Easel']!);
  const nodes = states.map(({ part, from, until }) => {
    const [px, py] = spotOf(design, design.parts![part]!);
    const picture = piece({
      ...{ picture: `room-artistGarret/scene/${part}`, x: px - x, y: py - y, scale: 1 / DETAIL.thing },
    });
    const steps = [
      ...(from ? [new taskNeutralInfo({ requiredTaskId: from, reversed: true })] : []),
      ...(until ? [new taskNeutralInfo({ requiredTaskId: until })] : []),
    ];
    const change = { stateActiveOnLoad: !from, hideIfHasNextGroups: steps };
    picture.attach(make(roomNeutralHidderTaskMetaComponent, change));
    return picture;
  });
  return { nodes };
}

export const { room, places, figure } = designedRoom('artistGarret', design, { moving: { Easel: canvases } });
