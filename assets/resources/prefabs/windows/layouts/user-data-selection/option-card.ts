import { definePrefab, Label, make, type Node, node } from '@quorvane/stage';
import { localText } from '#assets/kit/localText';
import { picture, sheet } from '#assets/kit/pictures';
import { text } from '#assets/kit/texts';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import {
  ResourceValuesViewComponent,
  ResourceViewConfig,
} from '#scripts/meta/components/value-views/ResourceValuesViewComponent';
import { UserDataSelectionOptionCardComponent } from '#scripts/meta/windows/user-data-selection/UserDataSelectionOptionCardComponent';

const CARD = { width: 388, height: 430 };
const ICON = 58;

const words = (name: string, y: number, fontSize: number) =>
  localText('body', {
    name,
    y,
    width: CARD.width - 40,
    height: fontSize * 1.5,
    label: { fontSize, overflow: 'shrink' },
  });

/** The resources that tell how far the player has come. */
const RESOURCES = [
  { resourceId: resourcesEnum.experienceLevel, icon: 'counters/level' },
  { resourceId: resourcesEnum.money, icon: 'resources/money' },
  { resourceId: resourcesEnum.crystal, icon: 'resources/crystal' },
];

/** An amount, with its picture on the left. Shows 0 if there is none. */
function amount(icon: string, y: number): Node {
  const sign = node({ name: 'icon', x: -60, width: ICON, height: ICON, components: [picture(icon)] });
  const number = text('body', {
    name: 'number',
    x: -14,
    anchorX: 0,
    label: { string: '0', fontSize: 44, wrap: false },
  });
  return node({ name: 'amount', y, children: [sign, number] });
}

/** The progress of a saved game, and the button that keeps it. */
export default definePrefab(() => {
  const title = words('title', 178, 34);
  const room = words('room', 126, 44);
  const amounts = RESOURCES.map(({ icon }, index) => amount(icon, 58 - index * 66));
  const resources = make(ResourceValuesViewComponent, {
    _config: RESOURCES.map(
      ({ resourceId }, index) =>
        new ResourceViewConfig({ resourceId, label: amounts[index]!.find('number')!.getComponent(Label) }),
    ),
  });
  const control = node({ name: 'control', y: -CARD.height / 2 + 14 });
  const card = make(UserDataSelectionOptionCardComponent, {
    _label: title.label,
    _labelRoom: room.label,
    _resources: resources,
    _controlRoot: control,
  });
  return node({
    name: 'card',
    ...CARD,
    components: [sheet('panels/parchment'), resources, card],
    children: [title.node, room.node, ...amounts, control],
  });
});
