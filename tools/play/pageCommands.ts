import {
  Button,
  countArriving,
  director,
  globals,
  isDownloading,
  Label,
  type Node,
  RichText,
  type Vec2,
  viewer,
} from '@quorvane/stage';
import { isDecoding } from '@quorvane/stage/render';
import { findVisible, placeOnPage, visibleNodes } from '#platform/page/visibleNodes';
import AppDI from '#scripts/AppDI';
import { runAction } from '#scripts/common/runAction';
import { service } from '#scripts/common/services';
import { StartEventDevConsoleCommand } from '#scripts/devconsole/commands/events';
import { userStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { listen } from './soundLog';

/** Seconds that pass in the game with each simulated frame. */
const STEP = 1 / 20;
/** Milliseconds to wait for the network. */
const LONGEST_WAIT = 120_000;

const pathOf = (node: Node): string =>
  node.parent && node.parent !== director.scene ? `${pathOf(node.parent)}/${node.name}` : node.name;

const isOnScreen = ({ x, y }: Vec2): boolean =>
  x >= 0 && y >= 0 && x <= window.innerWidth && y <= window.innerHeight;

const textOf = (node: Node): string =>
  (node.getComponent(Label) ?? node.getComponent(RichText))?.string.replace(/\s+/g, ' ') ?? '';

const textsIn = (node: Node): string =>
  [...visibleNodes(node)].map(textOf).filter(Boolean).join(' | ').slice(0, 100);

const yieldToTasks = () => new Promise((resolve) => setTimeout(resolve));

/** Waits until everything has loaded. However slow the network is, this takes no time in the game. */
async function waitForLoading(): Promise<void> {
  const clock = window.playClock!;
  const start = performance.now();
  while (clock.pending > 0 || isDownloading() || isDecoding()) {
    if (performance.now() - start > LONGEST_WAIT)
      throw new Error('Timed out waiting for the files that the game has requested');
    await clock.rest();
  }
}

/** What commands can use in the page. */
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

  /** Runs the game until the time is over or the condition holds. Returns whether it does. */
  async run(seconds: number, isEnough: () => unknown = () => false): Promise<boolean> {
    for (let time = 0; time < seconds; time += STEP) {
      await waitForLoading();
      if (isEnough()) return true;
      window.playClock!.pass(STEP * 1000);
      await yieldToTasks();
    }
    await waitForLoading();
    return Boolean(isEnough());
  },

  /** Starts an event on any day. */
  startEvent: (eventName: string): Promise<void> =>
    new StartEventDevConsoleCommand({ eventGameManager: service('EventGameManager'), eventName }).execute(),

  /** Draws everything visible, with all pictures that can be loaded, as if somebody looked for a moment. */
  async paint(): Promise<void> {
    const wasWatching = viewer.isWatching;
    viewer.isWatching = true;
    try {
      // Pictures are only requested when they are drawn.
      director.advance(0);
      const start = performance.now();
      while (countArriving() > 0 && navigator.onLine) {
        if (performance.now() - start > LONGEST_WAIT) throw new Error('Timed out waiting for pictures');
        await window.playClock!.rest();
        // Only so many downloads begin in a frame, and the others wait for the next one.
        if (!isDownloading() && !isDecoding()) window.playClock!.pass(1);
        director.advance(0);
      }
    } finally {
      viewer.isWatching = wasWatching;
    }
  },
};

window.hand = hand;

declare global {
  interface Window {
    hand?: typeof hand;
  }
}
