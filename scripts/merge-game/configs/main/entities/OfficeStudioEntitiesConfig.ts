import { roomChests } from './roomChests';

export const OfficeStudioEntitiesConfig = roomChests;
