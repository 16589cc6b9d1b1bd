import { definePrefab } from '@quorvane/stage';
import { gameButton } from '#assets/kit/windows/gameButton';

/** In event rooms, tasks require a level of the event, which the button shows like a price. */
const EVENT_LEVELS = [
  'halloweenLevel',
  'xmasLevel',
  'gardenPartyLevel',
  'officePartyLevel',
  'officePartyNewLevel',
  'makeover1Level',
  'makeover2Level',
  'makeover3Level',
  'makeoverRudur1Level',
  'makeoverRudur2Level',
  'makeoverRudur3Level',
] as const;

/** A button at the end of a row, usually with a price. */
export default definePrefab(() =>
  gameButton({ width: 236, height: 128, fontSize: 54, icon: 68, rise: 9 }, EVENT_LEVELS),
);
