import { Clip, color, definePrefab, Label, LabelOutline, make, node } from '@quorvane/stage';
import {
  AnimationControllerComponent,
  AnimationFactoryComponent,
  AnimationItem,
  ClipAnimationItem,
} from '@quorvane/tesselix/view';
import { text } from '#assets/kit/texts';
import { type ResourceName, resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import {
  LabelColorSettings,
  LabelPrefabAnimationViewComponent,
} from '#scripts/merge-game/presentation/flights/prefabs';

const RISE = 90;

/** The colours of the letters and their outline, by what was collected. */
const COLORS: Partial<Record<ResourceName, readonly [label: string, outline: string]>> = {
  money: ['#fff0a8', '#8a4b00'],
  crystal: ['#ffd9f4', '#8c1d6b'],
  energy: ['#d9f6ff', '#115a8c'],
  experiencePoint: ['#e6ffc9', '#2f6b12'],
};

const highlight = new Clip('highlight', {
  length: 0.9,
  lines: [
    {
      node: 'label',
      field: 'y',
      keys: [
        [0, 0, 'cubicOut'],
        [0.9, RISE],
      ],
    },
    {
      node: 'label',
      field: 'opacity',
      keys: [
        [0, 0],
        [0.12, 255],
        [0.6, 255, 'sineIn'],
        [0.9, 0],
      ],
    },
  ],
});

/** Shows how much the player has received, and disappears. */
export default definePrefab(() => {
  const label = text('amount', { name: 'label', opacity: 0 });
  const item = new AnimationItem({
    _key: 'highlight',
    _animationItem: new ClipAnimationItem({ _clip: highlight }),
  });
  const root = node({
    name: 'collectResource',
    zIndex: 999,
    components: [
      make(AnimationControllerComponent),
      make(AnimationFactoryComponent, { _items: [item] }),
      make(LabelPrefabAnimationViewComponent, {
        _label: label.getComponent(Label),
        _labelOutline: label.getComponent(LabelOutline),
        _colorSettings: Object.entries(COLORS).map(
          ([name, [labelColor, outlineColor]]) =>
            new LabelColorSettings({
              colorKey: String(resourcesEnum[name as ResourceName]),
              labelColor: color(labelColor),
              outlineColor: color(outlineColor),
            }),
        ),
      }),
    ],
    children: [label],
  });
  item.targetNode = root;
  return root;
});
