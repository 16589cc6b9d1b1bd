import { disc, group, type Ink, path } from '../ui/draw';
import { type CastName, cast } from './cast';
import type { Dweller } from './figure';
import { type Outfit, outfits } from './outfits';
import { cloth, outlined } from './strokes';

const paperHat = (ink: Ink, colour: string): string =>
  group(
    { move: 'translate(34 -226) rotate(12) scale(2.5)' },
    outlined(
      3,
      path('M-20 6L0 -40L20 6Q0 14 -20 6Z', { fill: cloth(ink, colour) }),
      path('M-14 -8L16 -4M-8 -22L11 -18', { stroke: '#fff3c0', thick: 5 }),
      disc(0, -40, 8, { fill: '#ffd35c' }),
    ),
  );

const dressed = (name: CastName, colour: string, hat: string, more: Partial<Outfit> = {}): Dweller => ({
  outfit: { ...outfits[name], ...more },
  person: {
    ...cast[name],
    cloth: colour,
    draw(ink, at) {
      const { paint: _, pattern: __, clothes: ___, above = '', ...own } = cast[name].draw(ink, at);
      return { ...own, above: above + paperHat(ink, hat) };
    },
  },
});

/** Friends in their evening clothes. In the rooms they are characters of their own. */
export const partyPeople: Readonly<Record<string, Dweller>> = {
  Party_Office_Doravi: dressed('Doravi', '#e0457b', '#3fa99b', {
    skirt: { colour: '#e0457b', length: 0.9 },
    legs: undefined,
    hasBib: undefined,
    thing: undefined,
  }),
  Party_Office_Robin: dressed('Rirov', '#6b4fc4', '#f2b53c'),
  Party_Office_Rudur: dressed('Rudur', '#f5c44e', '#ea6690'),
  Party_Garden_Amber: dressed('Amber', '#8a5cd6', '#ff9dba', {
    top: '#8a5cd6',
    skirt: { colour: '#8a5cd6', length: 1.8 },
    shawl: undefined,
  }),
};
