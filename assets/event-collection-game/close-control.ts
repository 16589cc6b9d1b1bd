import { definePrefab, node } from '@quorvane/stage';
import { control } from '#assets/kit/album/parts';
import { picture } from '#assets/kit/pictures';

export default definePrefab(() => {
  const face = node({ name: 'face', scale: 1.1, components: [picture('windows/close')] });
  return control({ name: 'close', width: 124, height: 124, children: [face] });
});
