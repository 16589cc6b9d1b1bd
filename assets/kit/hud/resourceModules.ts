import { definePrefab, type Modules, make, node, Sprite } from '@quorvane/stage';
import { type ResourceName, resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { resourceMetaComponent } from '#scripts/legacy/components/room-scene/widgets/resourceMetaComponent';
import { localText } from '../localText';
import { picture } from '../pictures';

const SIZE = 130;

const iconOf = (name: ResourceName) =>
  definePrefab(() => {
    const amount = localText('amount', {
      name: 'amount',
      x: SIZE / 2 - 6,
      y: 22 - SIZE / 2,
      anchorX: 1,
      active: false,
      label: { fontSize: 44, wrap: false },
    });
    const isItem = name === 'mergeItem';
    const sprite = isItem ? make(Sprite) : picture(`resources/${name}`);
    const icon = make(resourceMetaComponent, {
      resourceId: resourcesEnum[name],
      amountLabel: amount.label,
      mergeItemView: isItem ? sprite : null,
    });
    return node({
      name: 'reward',
      components: [icon],
      children: [node({ name: 'icon', width: SIZE, height: SIZE, components: [sprite] }), amount.node],
    });
  });

/** The icon of every resource as a module of the bundle "resources", by the resource's name. */
export const resourceModules: Modules = Object.fromEntries(
  (Object.keys(resourcesEnum) as ResourceName[]).map((name) => [
    `./resources/resources/${name}.ts`,
    async () => iconOf(name),
  ]),
);
