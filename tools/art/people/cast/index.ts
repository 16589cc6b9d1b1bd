import type { DialogCharacter } from '#scripts/configs/general/dialogCharacters';
import type { Person } from '../Person';
import { artists } from './artists';
import { builders } from './builders';
import { coast } from './coast';
import { neighbours } from './neighbours';
import { stage } from './stage';
import { travellers } from './travellers';

const everybody = {
  ...builders,
  ...artists,
  ...stage,
  ...travellers,
  ...coast,
  ...neighbours,
} satisfies Record<DialogCharacter, Person>;

export type CastName = keyof typeof everybody;
/** Everybody in the story. */
export const cast: Readonly<Record<CastName, Person>> = everybody;
export const castNames = Object.keys(cast) as CastName[];
