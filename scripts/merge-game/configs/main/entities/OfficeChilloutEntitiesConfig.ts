import { roomChests } from './roomChests';

export const OfficeChilloutEntitiesConfig = roomChests;
