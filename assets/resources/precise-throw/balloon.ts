import { definePrefab, make, node } from '@quorvane/stage';
import { EntityViewComponent, NodeHolder } from '@quorvane/tesselix/view';
import { picture } from '#assets/kit/pictures';
import { THROW_CELL } from '#assets/kit/throwParts';
import { CLOUD, COLOURS, STAR } from '#scripts/precise-throw/display/balloonParts';

/** A balloon and the cloud behind it, which hides the toy. Colour and star are chosen when they appear. */
export default definePrefab(() => {
  const cloud = node({ name: CLOUD, components: [picture('precise-throw/cloud')] });
  const bodies = COLOURS.map((colour) =>
    node({ name: colour, active: false, components: [picture(`precise-throw/balloon-${colour}`)] }),
  );
  const star = node({ name: STAR, active: false, components: [picture('precise-throw/star')] });
  const parts = [cloud, ...bodies, star];
  const _holders = parts.map((part) => new NodeHolder({ key: part.name, node: part }));
  return node({
    name: 'balloon',
    width: THROW_CELL,
    height: THROW_CELL,
    components: [make(EntityViewComponent, { _holders })],
    children: parts,
  });
});
