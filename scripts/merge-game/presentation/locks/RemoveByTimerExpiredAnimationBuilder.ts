import { cloneNode, type Node } from '@quorvane/stage';
import { DragComponent, type Entity, type EntityRecord, type State } from '@quorvane/tesselix/engine';
import { AnimationData, FunctionAnimation, GameActionBuilder } from '@quorvane/tesselix/view';
import { FadeOutAnimation, ScaleAnimation } from '#scripts/animations/simpleMotions';
import { BubbleTimerViewComponent } from '../marks/bubble';
import { itemNode, markOf, pictureNode } from '../toolkit/itemViews';

const FADE_SECONDS = 0.5;
const POPPED_SCALE = 1.5;

/** Fades out a bubble that nobody has opened in time, and the item in it. */
export class RemoveByTimerExpiredAnimationBuilder extends GameActionBuilder {
  override build(state: State<EntityRecord | readonly EntityRecord[]> | null): AnimationData[][] {
    const records = [state?.data ?? []].flat();
    return [records.flatMap(({ entity }) => (entity ? burstBubble(entity) : []))];
  }
}

function burstBubble(item: Entity): AnimationData[] {
  const node = itemNode(item);
  if (!node) return [];
  // If the player is dragging it, the board ignores that from now on.
  item.removeComponent(DragComponent.KEY);
  return ['bubble', 'bubbleAd'].flatMap((name) => {
    const bubble = markOf(item, name, BubbleTimerViewComponent)?.node;
    if (!bubble?.active) return [];
    // Copies fade out instead of the item itself, which the rules may remove sooner.
    const copies = [pictureNode(item), bubble].flatMap((part) => (part ? copyOver(node, part) : []));
    node.opacity = 0;
    return [new AnimationData(item, new FunctionAnimation(() => void vanish(copies)))];
  });
}

function copyOver(item: Node, part: Node): Node {
  const copy = cloneNode(part);
  copy.scale = part.scale * item.scale;
  item.parent?.addChild(copy, item.zIndex);
  copy.position = item.position;
  return copy;
}

/** Fades out the parts, the last of which is the bubble. */
async function vanish(parts: readonly Node[]): Promise<void> {
  const bubble = parts[parts.length - 1];
  await Promise.all([
    ...parts.map((targetNode) => new FadeOutAnimation({ targetNode, duration: FADE_SECONDS }).run()),
    new ScaleAnimation({
      targetNode: bubble,
      duration: FADE_SECONDS,
      scaleTo: POPPED_SCALE * bubble.scale,
    }).run(),
  ]);
  for (const part of parts) part.destroy();
}
