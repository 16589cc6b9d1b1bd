import { roomChests } from './roomChests';

export const OfficeFrontYardEntitiesConfig = roomChests;
