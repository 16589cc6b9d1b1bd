import { autumn } from './autumn';
import { christmas } from './christmas';
import { gallery } from './gallery';
import { makeovers } from './makeovers';
import { music } from './music';
import { orders } from './orders';
import { passes } from './passes';
import { spring } from './spring';
import { summer } from './summer';
import { winter } from './winter';

/** Pictures of the items that come with a season or an event. */
export const visits = {
  ...autumn,
  ...christmas,
  ...gallery,
  ...makeovers,
  ...music,
  ...orders,
  ...passes,
  ...spring,
  ...summer,
  ...winter,
};
