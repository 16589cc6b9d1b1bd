import { Button, director, globals, Label, type Node, RichText, type Vec2, view } from '@quorvane/stage';
import AppDI from '#scripts/AppDI';
import { runAction } from '#scripts/common/runAction';
import { service } from '#scripts/common/services';
import { StartEventDevConsoleCommand } from '#scripts/devconsole/commands/events';
import { userStorage } from '#scripts/legacy/components/saved-data/userStorage';

/** Seconds of a pretended frame. */
const STEP = 1 / 20;
/** Milliseconds of each for what comes over the line and from the disk. */
const BREATH = 4;

function* shown(node: Node): Generator<Node> {
  if (!node.active || node.opacity === 0) return;
  yield node;
  for (const child of node.children) yield* shown(child);
}

const everything = (): Node[] => (director.scene ? [...shown(director.scene)] : []);

const pathOf = (node: Node): string =>
  node.parent && node.parent !== director.scene ? `${pathOf(node.parent)}/${node.name}` : node.name;

function middleOf(node: Node): Vec2 {
  const { x, y, width, height } = node.ownBox();
  const world = node.toWorld({ x: x + width / 2, y: y + height / 2 });
  const { frameSize, pixelRatio, scaleX, scaleY } = view;
  return {
    x: Math.round((world.x * scaleX) / pixelRatio),
    y: Math.round(frameSize.height - (world.y * scaleY) / pixelRatio),
  };
}

const isOnScreen = ({ x, y }: Vec2): boolean =>
  x >= 0 && y >= 0 && x <= view.frameSize.width && y <= view.frameSize.height;

/** Lists keep hidden rows of the same name: in case of several, the first one that can be seen. */
const find = (path: string): Node | undefined =>
  everything().find((node) => `/${pathOf(node)}`.endsWith(`/${path}`));

const textOf = (node: Node): string =>
  (node.getComponent(Label) ?? node.getComponent(RichText))?.string.replace(/\s+/g, ' ') ?? '';

const textsIn = (node: Node): string =>
  [...shown(node)].map(textOf).filter(Boolean).join(' | ').slice(0, 100);

/** What the player at the table reaches for, in the page. */
const hand = {
  ...{ AppDI, director, globals, runAction, service, userStorage, find },

  placeOf(path: string): Vec2 | null {
    const node = find(path);
    return node ? middleOf(node) : null;
  },

  /** Buttons and texts that are on the screen, each with its place. */
  look(): string {
    const nodes = everything().map((node) => ({ node, at: middleOf(node) }));
    const seen = nodes.filter(({ at }) => isOnScreen(at));
    const lines = seen.flatMap(({ node, at: { x, y } }) => {
      const button = node.getComponent(Button);
      if (button) return `[${pathOf(node)}] ${x},${y}${button.interactable ? '' : ' (off)'} ${textsIn(node)}`;
      const text = textOf(node);
      return text ? `${x},${y} ${text}` : [];
    });
    return lines.join('\n');
  },

  /** What is being said. */
  speech(): string {
    const bubble = find('DialogBlock/textField');
    return bubble ? textsIn(bubble) : '';
  },

  /** Lets the game run on without painting, until the time is over or the condition holds. */
  async run(seconds: number, isEnough: () => unknown = () => false): Promise<void> {
    const clock = window.playClock!;
    clock.isPainting = false;
    for (let time = 0; time < seconds && !isEnough(); time += STEP) {
      clock.passed += STEP * 1000;
      director.advance(STEP);
      await new Promise((resolve) => setTimeout(resolve, BREATH));
    }
    clock.isPainting = true;
  },

  /** On any day. */
  startEvent: (eventName: string): Promise<void> =>
    new StartEventDevConsoleCommand({ eventGameManager: service('EventGameManager'), eventName }).execute(),

  /** The next frame shows everything anew. */
  paint(): void {
    const { canvas } = director.scene!;
    canvas.opacity -= 1;
    canvas.opacity += 1;
    director.advance(0);
  },
};

window.hand = hand;

declare global {
  interface Window {
    hand?: typeof hand;
  }
}
