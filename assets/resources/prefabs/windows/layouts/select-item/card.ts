import { Button, definePrefab, instantiateFrom, make, node } from '@quorvane/stage';
import { callOnTap } from '#assets/kit/merge/callOnTap';
import { picture, sheet } from '#assets/kit/pictures';
import { ResourceIconLayoutComponent } from '#scripts/meta/windows/rewards/ResourceIconLayoutComponent';
import { SelectItemCardComponent } from '#scripts/meta/windows/select-item/SelectItemCardComponent';

const CARD = { width: 340, height: 360 };

/** A thing to choose; green with a tick when it is chosen. */
export default definePrefab(() => {
  const plain = node({ name: 'plain', ...CARD, components: [sheet('panels/parchment')] });
  const chosen = node({ name: 'chosen', ...CARD, active: false, components: [sheet('panels/green')] });
  const tick = node({
    name: 'tick',
    x: CARD.width / 2 - 34,
    y: CARD.height / 2 - 34,
    scale: 1.3,
    active: false,
    components: [picture('marks/ready')],
  });
  const icon = instantiateFrom('resources/prefabs/windows/layouts/common/resource');
  icon.scale = 1.5;
  const card = make(SelectItemCardComponent, {
    _icon: icon.getComponent(ResourceIconLayoutComponent),
    _defaultBackground: plain,
    _accentBackground: chosen,
    _checkIcon: tick,
  });
  const root = node({
    name: 'card',
    ...CARD,
    components: [make(Button, { transition: 'scale' }), card],
    children: [plain, chosen, icon, tick],
  });
  callOnTap(root, card, 'doClick');
  return root;
});
