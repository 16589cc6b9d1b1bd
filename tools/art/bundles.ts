import { albumSets } from './cards';
import { curtainSets } from './curtain';
import { diceSets } from './dice';
import { emblemSets } from './emblems';
import { fairSets } from './fair';
import { gallerySets } from './gallery';
import { itemSets } from './items';
import { peopleSets } from './people';
import { guestSets } from './people/guests';
import { roomSets } from './rooms';
import { boardPlaceSets } from './rooms/boardPlaces';
import { eventPlaceSets } from './rooms/eventPlaces';
import { previewSets } from './rooms/previews';
import { soundSets } from './sounds';
import { taskIconSets } from './taskIcons';
import { titleSets } from './title';
import { uiSets } from './ui';

/** Returns the recipes of all bundles. */
export const bundleSets = async () => {
  const roomsOnly = await roomSets();
  return [
    ...itemSets(),
    ...uiSets,
    ...emblemSets(),
    ...fairSets,
    ...gallerySets,
    ...diceSets(),
    ...taskIconSets(),
    ...curtainSets(),
    ...roomsOnly,
    ...(await previewSets(roomsOnly)),
    ...(await boardPlaceSets(roomsOnly)),
    ...(await eventPlaceSets(roomsOnly)),
    ...(await titleSets(roomsOnly)),
    ...peopleSets(),
    ...guestSets(),
    ...albumSets(),
    ...soundSets,
  ];
};
