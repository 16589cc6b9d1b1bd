import { cabinet } from './cabinet';
import { cleaning } from './cleaning';
import { design } from './design';
import { garden } from './garden';
import { pinatas } from './pinatas';
import { repair } from './repair';
import { shop } from './shop';

/** Tools, goods and toys that are in the game all year, and the boxes that produce them. */
export const trades = { ...design, ...garden, ...cleaning, ...shop, ...repair, ...cabinet, ...pinatas };
