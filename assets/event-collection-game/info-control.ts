import { definePrefab, node } from '@quorvane/stage';
import { control } from '#assets/kit/album/parts';
import { picture } from '#assets/kit/pictures';

/** The button that opens the explanation of how to play. */
export default definePrefab(() => {
  const sign = node({ name: 'sign', y: 5, scale: 0.9, components: [picture('icons/info')] });
  const face = node({
    name: 'face',
    scale: 1.1,
    components: [picture('buttons/round-blue')],
    children: [sign],
  });
  return control({ name: 'info', width: 124, height: 124, children: [face] });
});
