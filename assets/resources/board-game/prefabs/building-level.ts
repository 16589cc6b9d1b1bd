import { definePrefab, make, node } from '@quorvane/stage';
import { PLOT } from '#assets/kit/dice-board/places';
import { picture, sheet } from '#assets/kit/pictures';
import { StarsLevelViewComponent } from '#scripts/board-game/engine/presentation/views/levelViews';

const SIZE = 38;
const places = [-1, 0, 1].map((place) => ({ x: place * (SIZE + 2), y: place === 0 ? -3 : 2 }));

/** Three stars in front of the building; each level lights one. */
export default definePrefab(() => {
  const star = (icon: string) => (place: { x: number; y: number }, index: number) =>
    node({
      name: `${icon}${index}`,
      ...place,
      width: SIZE,
      height: SIZE,
      components: [picture(`icons/${icon}`)],
    });
  const plate = node({
    name: 'plate',
    width: 140,
    height: 48,
    components: [sheet('bubbles/tooltip')],
    children: places.map(star('star-empty')),
  });
  const stars = places.map(star('star'));
  return node({
    name: 'level',
    y: PLOT.y - 66,
    components: [make(StarsLevelViewComponent, { _nodes: [plate, ...stars] })],
    children: [plate, ...stars],
  });
});
