import { resourcesEnum } from '../general/resourcesEnum';

export const CashDashEventGameConfig = {
  /** Monday to Wednesday. */
  scheduledEventStart: { week: 1, hours: 10 },
  scheduledEventEnd: { week: 3, hours: 10 },
  levelResourceType: resourcesEnum.cashDashLevel,
  pointsResourceType: resourcesEnum.cashDashPoint,
};
