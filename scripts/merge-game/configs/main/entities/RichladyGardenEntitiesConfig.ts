import { roomChests } from './roomChests';

export const RichladyGardenEntitiesConfig = roomChests;
