import { config } from '#scripts/configs/config';
import { roundPortrait } from './people/bust';
import { cast } from './people/cast';
import type { Person } from './people/Person';
import { cloth, outlined, smooth } from './people/strokes';
import type { BundleRecipes, Layer, PictureRecipe } from './recipe';
import { disc, path } from './ui/draw';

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

/** The tasks know Rirov as Robin. */
const { Rirov, ...others } = cast;
const people: Record<string, Person> = {
  ...others,
  Robin: Rirov,
  RobinWinter: {
    ...Rirov,
    draw(ink, at) {
      const hat = smooth('-146,-74! -150,-170 -90,-240 0,-254 92,-236 138,-168 138,-78! 0,-112');
      const brim = smooth('-152,-60! -156,-104 0,-142 148,-104 146,-62! 0,-96');
      const above = [
        disc(-4, -272, 40, { fill: cloth(ink, '#fffaf0') }),
        path(hat, { fill: cloth(ink, '#e8503f') }),
        path(brim, { fill: cloth(ink, '#fff3dc') }),
      ];
      return { ...Rirov.draw(ink, at), above: outlined(3, ...above) };
    },
  },
};

/** Icons in front of the tasks in the rooms' lists. */
export const taskIconSets = (): BundleRecipes[] => {
  const address = (icon: string) => `${config.meta.taskIconPath}/${icon}`;
  const drawn = Object.entries(signs).map(([name, { paint, layers }]): [string, PictureRecipe] => [
    address(`${name}_icon`),
    { width: SIZE, height: SIZE, look: { plate: { paint }, layers } },
  ]);
  const portraits = Object.entries(people).map(([name, person]): [string, PictureRecipe] => [
    address(`character${name}`),
    roundPortrait(person, 'happy'),
  ]);
  return [{ bundle: 'resources', pictures: Object.fromEntries([...drawn, ...portraits]) }];
};
