import {
  Button,
  director,
  globals,
  isDownloading,
  Label,
  Node,
  picturesShown,
  RichText,
  type Vec2,
  view,
} from '@quorvane/stage';
import { findVisible, placeOnPage, visibleNodes } from '#platform/page/inSight';
import AppDI from '#scripts/AppDI';
import { runAction } from '#scripts/common/runAction';
import { service } from '#scripts/common/services';
import { StartEventDevConsoleCommand } from '#scripts/devconsole/commands/events';
import { userStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { listen } from './ear';

/** Seconds of a pretended frame. */
const STEP = 1 / 20;
/** Milliseconds in which nothing comes over the line. */
const LONGEST_WAIT = 120_000;

const pathOf = (node: Node): string =>
  node.parent && node.parent !== director.scene ? `${pathOf(node.parent)}/${node.name}` : node.name;

const isOnScreen = ({ x, y }: Vec2): boolean =>
  x >= 0 && y >= 0 && x <= view.frameSize.width && y <= view.frameSize.height;

const textOf = (node: Node): string =>
  (node.getComponent(Label) ?? node.getComponent(RichText))?.string.replace(/\s+/g, ' ') ?? '';

const textsIn = (node: Node): string =>
  [...visibleNodes(node)].map(textOf).filter(Boolean).join(' | ').slice(0, 100);

/** Whoever waits for his turn has it. */
const breathe = () => new Promise((resolve) => setTimeout(resolve));

/** What comes over the line takes no time of the game, however slow the line is. */
async function everythingCame(): Promise<void> {
  const clock = window.playClock!;
  const start = performance.now();
  while (clock.asked > 0 || isDownloading()) {
    if (performance.now() - start > LONGEST_WAIT)
      throw new Error('What the game has asked for does not come');
    await clock.rest();
  }
}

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

  /** Lets the game run on until the time is over or the condition holds. Whether it does. */
  async run(seconds: number, isEnough: () => unknown = () => false): Promise<boolean> {
    for (let time = 0; time < seconds; time += STEP) {
      await everythingCame();
      if (isEnough()) return true;
      window.playClock!.pass(STEP * 1000);
      await breathe();
    }
    await everythingCame();
    return Boolean(isEnough());
  },

  /** On any day. */
  startEvent: (eventName: string): Promise<void> =>
    new StartEventDevConsoleCommand({ eventGameManager: service('EventGameManager'), eventName }).execute(),

  /** The next frame shows everything anew, once all pictures are there that can come. */
  async paint(): Promise<void> {
    await window.playClock!.paint();
    const { canvas } = director.scene!;
    const draw = () => {
      // Only where something has changed is drawn, unless something joins the scene.
      const newcomer = new Node();
      canvas.addChild(newcomer);
      director.advance(0);
      newcomer.destroy();
    };
    // Only what is drawn is asked for.
    draw();
    const start = performance.now();
    let isComplete = false;
    void picturesShown().then(() => {
      isComplete = true;
    });
    await breathe();
    while (!isComplete && navigator.onLine && performance.now() - start < LONGEST_WAIT) {
      director.advance(0);
      await window.playClock!.rest();
    }
    await window.playClock!.paint();
    draw();
    window.playClock!.isPainting = false;
  },
};

window.hand = hand;

declare global {
  interface Window {
    hand?: typeof hand;
  }
}
