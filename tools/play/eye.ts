import { Button, director, globals, Label, type Node, RichText, type Vec2, view } from '@quorvane/stage';
import { findVisible, placeOnPage, visibleNodes } from '#platform/page/inSight';
import AppDI from '#scripts/AppDI';
import { runAction } from '#scripts/common/runAction';
import { service } from '#scripts/common/services';
import { StartEventDevConsoleCommand } from '#scripts/devconsole/commands/events';
import { userStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { listen } from './ear';

/** Seconds of a pretended frame. */
const STEP = 1 / 20;
/** Milliseconds of each for what comes over the line and from the disk. */
const BREATH = 4;

const pathOf = (node: Node): string =>
  node.parent && node.parent !== director.scene ? `${pathOf(node.parent)}/${node.name}` : node.name;

const isOnScreen = ({ x, y }: Vec2): boolean =>
  x >= 0 && y >= 0 && x <= view.frameSize.width && y <= view.frameSize.height;

const textOf = (node: Node): string =>
  (node.getComponent(Label) ?? node.getComponent(RichText))?.string.replace(/\s+/g, ' ') ?? '';

const textsIn = (node: Node): string =>
  [...visibleNodes(node)].map(textOf).filter(Boolean).join(' | ').slice(0, 100);

/** What the player at the table reaches for, in the page. */
const hand = {
  AppDI,
  director,
  globals,
  runAction,
  service,
  userStorage,
  find: findVisible,
  listen,

  /** Buttons and texts that are on the screen, each with its place. */
  look(): string {
    const nodes = [...visibleNodes()].map((node) => ({ node, at: placeOnPage(node) }));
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
    const bubble = findVisible('DialogBlock/textField');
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
