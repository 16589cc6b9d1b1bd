import {
  BUTTON_PRESSED,
  director,
  getAsset,
  globalEvents,
  instantiate,
  Label,
  loadAsset,
  type Node,
  Prefab,
  reportError,
  tween,
  vec2,
  view,
} from '@quorvane/stage';
import { InterfaceEvents } from './InterfaceEvents';
import { type LabelText, localisedLabelOn } from './LocalisedLabel';

const BUBBLE = 'resources/prefabs/interface/refusal';
const SHAKE = { units: 8, times: 3, seconds: 0.3 };
/** Between the bubble and the screen's edge. */
const MARGIN = 24;
/** Height of the strip at the upper edge where the counters are. */
const COUNTERS_HEIGHT = 150;
/** Between the bubble and the node, where the tail is. */
const TAIL = 40;

let shown: Node | null = null;
/** What the bubble is about. */
let subject: Node | null = null;

/** Answers a tap that can't be granted: the thing shakes, and a bubble beside it says why. */
export function refuse(node: Node, text: LabelText): void {
  globalEvents.emit(InterfaceEvents.PLAY_SOUND, 'refuse');
  shake(node);
  hint(node, text);
}

/**
 * Shakes a node sideways. Each step moves it from where it is then, so that a second tap or a layout does no
 * harm.
 */
export function shake(node: Node): void {
  let offset = 0;
  tween({})
    .progress(SHAKE.seconds, (share) => {
      const next = SHAKE.units * Math.sin(share * SHAKE.times * 2 * Math.PI);
      if (node.isValid) node.x += next - offset;
      offset = next;
    })
    .start();
}

/** Shows the text in a bubble beside the node. */
export function hint(node: Node, text: LabelText): void {
  say(node, text).catch(reportError);
}

/** Seconds that the words stay. Slow readers take in 12 letters a second, or 5 Japanese ones. */
function readingTime(text = ''): number {
  const letters = [...text].reduce((sum, letter) => sum + (letter >= '\u2e80' ? 2.4 : 1), 0);
  return Math.max(1.6, 0.5 + letters / 12);
}

export function hideRefusal(): void {
  if (shown?.isValid) shown.destroy();
}

/** Hides the bubble of a window that closes. One about the board behind the window stays. */
export function hideRefusalIn(window: Node): void {
  if (!subject?.isValid || subject.isChildOf(window)) hideRefusal();
}

async function say(node: Node, text: LabelText): Promise<void> {
  const prefab = getAsset(Prefab, BUBBLE) ?? (await loadAsset(Prefab, BUBBLE));
  const canvas = director.scene?.canvas;
  if (!canvas || !node.isValid) return;
  hideRefusal();
  const bubble = instantiate(prefab);
  shown = bubble;
  subject = node;
  // Windows are drawn above everything that has no group.
  bubble.group = 'topCamera';
  canvas.addChild(bubble);
  // A player who goes on to a button wants to see what lies behind the bubble.
  globalEvents.once(BUTTON_PRESSED, hideRefusal);
  const words = bubble.child('text');
  localisedLabelOn(words)?.setStringFromConfig(text);
  placeBeside(node, bubble, canvas);
  Object.assign(bubble, { scale: 0.6, opacity: 0 });
  const motion = tween(bubble)
    .to(0.15, { scaleX: 1, scaleY: 1, opacity: 255 }, { easing: 'backOut' })
    .delay(readingTime(words?.getComponent(Label)?.string))
    .to(0.2, { opacity: 0 });
  await motion.start().finished;
  if (bubble.isValid) bubble.destroy();
}

/** Puts the bubble above the node, or below it when it would hide the counters. */
function placeBeside(node: Node, bubble: Node, canvas: Node): void {
  const middle = node.width * (0.5 - node.anchorX);
  const top = canvas.toLocal(node.toWorld(vec2(middle, node.height * (1 - node.anchorY))));
  const bottom = canvas.toLocal(node.toWorld(vec2(middle, -node.height * node.anchorY)));
  const isAbove = top.y + TAIL + bubble.height <= canvas.height / 2 - COUNTERS_HEIGHT;
  const maxX = canvas.width / 2 - view.edge - MARGIN - bubble.width / 2;
  const x = Math.max(-maxX, Math.min(maxX, top.x));
  const distance = TAIL + bubble.height / 2;
  bubble.position = vec2(x, isAbove ? top.y + distance : bottom.y - distance);
  const tail = bubble.child('tail');
  if (!tail) return;
  // The tail still points at the node when the screen's edge holds the bubble back, but it keeps clear of the
  // bubble's corners.
  const maxTailX = bubble.width / 2 - 70;
  tail.x = Math.max(-maxTailX, Math.min(maxTailX, top.x - x));
  if (isAbove) return;
  tail.y = -tail.y;
  tail.scaleY = -1;
}
