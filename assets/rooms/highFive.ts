import { definePrefab, getAsset, make, node, Skeleton, SkeletonData } from '@quorvane/stage';
import { charactersHighFive } from '#scripts/legacy/components/prefab-particles/charactersHighFive';

const figure = (name: string) =>
  make(Skeleton, { skeletonData: getAsset(SkeletonData, `people/${name}/figure`) });

/** The two of the studio clap hands; for the effects that are lent out. */
export const highFive = definePrefab(() => {
  const [doravi, robin] = [figure('Doravi'), figure('Rirov')];
  return node({
    components: [make(charactersHighFive, { doravi, robin })],
    children: [
      node({ x: -72, scale: 1.7, components: [doravi] }),
      node({ x: 72, scaleX: -1.7, scaleY: 1.7, components: [robin] }),
    ],
  });
});
