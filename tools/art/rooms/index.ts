import type { BundleRecipes } from '../recipe';
import { officeChilloutPictures, officeChilloutSkeletons } from './officeChillout';
import { officeFrontYardPictures, officeFrontYardSkeletons } from './officeFrontYard';
import { officeStudioPictures, officeStudioSkeletons } from './officeStudio';
import { richladyBathroomPictures, richladyBathroomSkeletons } from './richladyBathroom';
import { richladyGardenPictures } from './richladyGarden';

type Content = () => Pick<BundleRecipes, 'pictures' | 'skeletons'>;

const rooms: Record<string, Content> = {
  officeFrontYard: () => ({ pictures: officeFrontYardPictures(), skeletons: officeFrontYardSkeletons }),
  officeStudio: () => ({ pictures: officeStudioPictures(), skeletons: officeStudioSkeletons }),
  richladyGarden: () => ({ pictures: richladyGardenPictures() }),
  officeChillout: () => ({ pictures: officeChilloutPictures(), skeletons: officeChilloutSkeletons }),
  richladyBathroom: () => ({ pictures: richladyBathroomPictures(), skeletons: richladyBathroomSkeletons }),
};

export const roomSets = (): BundleRecipes[] =>
  Object.entries(rooms).map(([room, content]) => ({ bundle: `room-${room}`, ...content() }));
