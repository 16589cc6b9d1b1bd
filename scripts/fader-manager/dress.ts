import {
  type Color,
  instantiate,
  type Label,
  LabelOutline,
  Layout,
  make,
  type Node,
  node,
  Prefab,
  reportError,
  Sprite,
  SpriteFrame,
  WHITE,
} from '@quorvane/stage';
import type { FaderContentType } from './FaderConfigType';
import type { FaderManagerAssetsResolver } from './FaderManagerAssetsResolver';
import { fitterOf } from './LayoutFitter';

/** Puts one layer of the curtain between scenes into its holder. A layer that can't be loaded stays empty. */
export async function fillHolder(
  holder: Node | null,
  item: FaderContentType | undefined,
  resolver: FaderManagerAssetsResolver,
): Promise<void> {
  if (!holder || !item) return;
  try {
    const asset = await resolver.resolve(item);
    if (!holder.isValid) return;
    if (!asset) console.log('[CrossSceneFader] Asset not found:', item);
    else if (asset instanceof SpriteFrame) holder.addChild(pictureOf(asset, item, holder));
    else if (asset instanceof Prefab) holder.addChild(instantiate(asset));
    else console.log('[CrossSceneFader] Asset type not supported:', item);
  } catch (error) {
    reportError(error);
    return;
  }
  holder.getComponent(Layout)?.refresh();
  const fitter = fitterOf(holder);
  // `true` keeps the original scale: the current one is a result of `adjust`.
  fitter?.updateOriginalParams(true);
  fitter?.adjust();
}

function pictureOf(spriteFrame: SpriteFrame, { color, opacity }: FaderContentType, holder: Node): Node {
  const { anchorX, anchorY } = holder;
  return node({
    name: spriteFrame.name,
    anchorX,
    anchorY,
    color,
    opacity,
    components: [make(Sprite, { spriteFrame })],
  });
}

interface LabelStyle {
  color?: Readonly<Color>;
  outlineColor?: Readonly<Color>;
}

export function colorLabels(labels: readonly Label[], style: LabelStyle = {}, outlineWidth = 0): void {
  for (const label of labels) {
    if (!label.isValid) continue;
    label.node.color = style.color ?? WHITE;
    const outline = label.getComponent(LabelOutline);
    if (!outline) continue;
    outline.width = style.outlineColor ? outlineWidth : 0;
    if (style.outlineColor) outline.color = style.outlineColor;
  }
}
