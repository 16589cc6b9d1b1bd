import { config } from '#scripts/configs/config';
import type { BundleRecipes, Layer, PictureRecipe } from './recipe';
import { characters } from './ui/characters';
import { roundPortrait } from './ui/portraits';

const SIZE = 144;

const signs: Record<string, { paint: string; layers: (string | Layer)[] }> = {
  cleaning: { paint: '#43b5f0', layers: [{ name: 'broom', scale: 0.62 }, sparkle(0.74, 0.32)] },
  interaction: { paint: '#ff9d3c', layers: [{ name: 'hammer-and-wrench', scale: 0.6 }] },
  decor: { paint: '#fb85a9', layers: [{ name: 'couch-and-lamp', scale: 0.62 }] },
  garden: { paint: '#7fce34', layers: [{ name: 'potted-plant', scale: 0.62 }] },
  talk: { paint: '#a973ea', layers: [{ name: 'speech-balloon', scale: 0.6, y: 0.52 }] },
  transition: { paint: '#4fd0b2', layers: [{ name: 'door', scale: 0.6 }] },
};

function sparkle(x: number, y: number): Layer {
  return { name: 'sparkles', scale: 0.26, x, y };
}

/** The tasks know one of them by another name. */
const { Rirov, ...others } = characters;
const people = {
  ...others,
  Robin: Rirov!,
  RobinWinter: { ...Rirov!, top: 'winterHat02', hat: 'e8503f' },
} satisfies typeof characters;

/** What stands before a task in the lists of the rooms. */
export const taskIconSets = (): BundleRecipes[] => {
  const path = (icon: string) => `${config.meta.taskIconPath}/${icon}`;
  const drawn = Object.entries(signs).map(([name, { paint, layers }]): [string, PictureRecipe] => [
    path(`${name}_icon`),
    { width: SIZE, height: SIZE, look: { plate: { paint }, layers } },
  ]);
  const portraits = Object.entries(people).map(([name, person]): [string, PictureRecipe] => [
    path(`character${name}`),
    roundPortrait(person, 'happy'),
  ]);
  return [{ bundle: 'resources', pictures: Object.fromEntries([...drawn, ...portraits]) }];
};
