import { IconComponent, KeySpriteFrame } from '@quorvane/playrig';
import { definePrefab, make, node, Sprite } from '@quorvane/stage';
import { scenes } from '#scripts/configs/windows/emblems';
import { EventStageLayoutComponent } from '#scripts/meta/windows/events/EventStageLayoutComponent';
import { frameOf } from '../../../../../kit/pictures';
import { emblem } from '../../../../../kit/windows/emblems';
import { EMBLEM, ON_STAGE, STAGE } from '../../../../../kit/windows/eventWindow';

export default definePrefab(() => {
  const sprite = make(Sprite);
  const scene = make(IconComponent, {
    _iconSprite: sprite,
    _icons: scenes.map((name) => new KeySpriteFrame(name, frameOf(`passes/${name}/stage`))),
  });
  const shown = emblem(EMBLEM);
  shown.y = ON_STAGE;
  const layout = make(EventStageLayoutComponent, {
    _scene: scene,
    _emblem: shown.getComponent(IconComponent),
  });
  return node({ name: 'stage', ...STAGE, components: [sprite, scene, layout], children: [shown] });
});
