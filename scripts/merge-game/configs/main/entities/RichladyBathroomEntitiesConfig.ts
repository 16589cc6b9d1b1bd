import { roomChests } from './roomChests';

export const RichladyBathroomEntitiesConfig = roomChests;
