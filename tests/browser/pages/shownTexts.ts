import {
  director,
  findNode,
  Graphics,
  isDownloading,
  Label,
  Mask,
  type Node,
  picturesShown,
  type Rect,
  RichText,
  rectIntersection,
  rectUnion,
  Sprite,
  transformRect,
  view,
} from '@quorvane/stage';
import { isMoving } from '@quorvane/stage/testing';
import type { TextKey } from '#assets/locales/TextKey';
import { localisedLabelOn, showRaw } from '#scripts/common/LocalisedLabel';
import { service } from '#scripts/common/services';
import { fitSpeech, speechOf } from '#scripts/legacy/components/dialogs/speech';
import type { languageTranslator } from '#scripts/legacy/components/language/languageTranslator';
import { titleOf } from '#scripts/merge-game/panels/item-info/itemTexts';
import { BattlePassMainWindowLayoutComponent } from '#scripts/meta/windows/battle-pass/BattlePassMainWindowLayoutComponent';
import { TabButtonComponent } from '#scripts/meta/windows/common/TabButtonComponent';
import { speak } from './speak';

export interface Letters {
  text: string;
  /** The size on the screen, in units of the game. */
  size: number;
  /** Whether letters are missing, or a word is split. Rich texts aren't checked for it. */
  isCut: boolean;
}

/** A text, and how it fits with what is around it. */
export interface ShownText extends Letters {
  /** The places of nearby pictures that contain the whole text, the smallest first. "" is the screen. */
  within: readonly string[];
  /** The keys of other texts that it overlaps. */
  over: readonly string[];
}

/** Keyed by the screen's name and the text's place, as in "phone/header/title": the same in each language. */
export type ShownTexts = Readonly<Record<string, ShownText>>;

/** Sizes of screens, by name. */
export type Screens = Readonly<Record<string, { width: number; height: number }>>;

/** How far two things may overlap before it shows. */
const TOLERANCE = 4;
/** Stands in for any number in a text. */
const SAMPLE_NUMBER = 100;
/** Seconds of game time between two looks at the screen. */
const FRAME = 0.05;
/** Seconds after which something that doesn't appear is given up. */
const TIMEOUT = 60;
/** Seconds after which a window that never stops moving is read as it is. */
const LONGEST_ENTRANCE = 8;
/** Seconds without any motion, after which a screen counts as still. */
const STILL_TIME = 0.3;
/** Seconds that the layout needs after a change of the screen's size. */
const LAYOUT_TIME = 0.15;

interface Found {
  /** The node's path; ":1" marks the second child with the same name. */
  place: string;
  node: Node;
  box: Rect;
  /** Where it can be seen: in the list around it, or on the whole screen. */
  pane: Rect;
}

function* activeNodes(
  node: Node,
  place = '',
  pane: Rect = { x: 0, y: 0, ...view.visibleSize },
): Generator<Found> {
  if (!node.active) return;
  const box = transformRect(node.worldMatrix(), node.ownBox());
  yield { place, node, box, pane };
  const inner = node.getComponent(Mask)?.enabled ? box : pane;
  const twins = new Map<string, number>();
  for (const child of node.children) {
    const index = twins.get(child.name) ?? 0;
    twins.set(child.name, index + 1);
    yield* activeNodes(child, `${place}/${child.name}${index ? `:${index}` : ''}`, inner);
  }
}

const holds = (outer: Rect, inner: Rect): boolean =>
  inner.x >= outer.x - TOLERANCE &&
  inner.y >= outer.y - TOLERANCE &&
  inner.x + inner.width <= outer.x + outer.width + TOLERANCE &&
  inner.y + inner.height <= outer.y + outer.height + TOLERANCE;

function meet(a: Rect, b: Rect): boolean {
  const { width, height } = rectIntersection(a, b);
  return width > TOLERANCE && height > TOLERANCE;
}

/** What lies beyond the edge of a list is hidden, and runs into nothing outside it. */
const runInto = (a: Pick<Found, 'box' | 'pane'>, b: Pick<Found, 'box' | 'pane'>): boolean =>
  a.pane === b.pane
    ? meet(a.box, b.box)
    : meet(rectIntersection(a.box, a.pane), rectIntersection(b.box, b.pane));

const wordsOf = (text: string): string[] => text.split(/\s+/).filter(Boolean);

/** Languages without spaces may break a line anywhere. */
function isCut({ string }: Label, lines: readonly string[]): boolean {
  const shown = lines.flatMap(wordsOf);
  return /[\u3000-\u9fff]/.test(string)
    ? shown.join('') !== wordsOf(string).join('')
    : shown.join(' ') !== wordsOf(string).join(' ');
}

/** Returns null while the label is empty. */
function lettersOf(label: Label | RichText): (Letters & { box: Rect }) | null {
  const size = label instanceof Label ? label.actualFontSize : label.fontSize;
  const lines =
    label instanceof Label
      ? label.lines.map(({ x, y, width, text }) => ({
          text,
          box: { x, y: y - size / 2, width, height: size },
        }))
      : label.pieces.map(({ string, box }) => ({ text: string, box }));
  const written = lines.filter(({ box }) => box.width > 0);
  if (written.length === 0) return null;
  const matrix = label.node.worldMatrix();
  return {
    text: label.string,
    size: size * Math.hypot(matrix.c, matrix.d),
    isCut:
      label instanceof Label &&
      isCut(
        label,
        written.map(({ text }) => text),
      ),
    box: transformRect(matrix, written.map(({ box }) => box).reduce(rectUnion)),
  };
}

/** Whether a picture stands beside a text or around it, and not in another corner of the screen. */
const isNear = (picture: string, text: string): boolean =>
  text.startsWith(picture.slice(0, picture.lastIndexOf('/') + 1));

function read(root: Node): ShownTexts {
  const all = [...activeNodes(root)];
  const pictures = all.filter(
    ({ node }) => node.getComponent(Sprite)?.enabled || node.getComponent(Graphics)?.enabled,
  );
  const screen = { place: '', box: { x: 0, y: 0, ...view.visibleSize } };
  const areas = [...pictures, screen].sort((a, b) => a.box.width * a.box.height - b.box.width * b.box.height);
  const texts = all.flatMap(({ node, place, pane }) => {
    const label = node.getComponent(RichText) ?? node.getComponent(Label);
    const letters = label?.enabled ? lettersOf(label) : null;
    return letters ? [{ ...letters, place, pane }] : [];
  });
  return Object.fromEntries(
    texts.map((shown) => {
      const { box, place, text, size, isCut } = shown;
      const within = areas.filter((area) => isNear(area.place, place) && holds(area.box, box));
      const over = texts.filter((other) => other !== shown && runInto(other, shown));
      const places = (things: readonly { place: string }[]) => things.map((thing) => thing.place);
      return [place, { text, size, isCut, within: places(within), over: places(over) }];
    }),
  );
}

/** Loading takes no game time. */
const isLoading = (): boolean => window.playClock!.pending > 0 || isDownloading();

/** Lets everything else that is due run first. */
const yieldToTasks = (): Promise<void> => new Promise((resolve) => setTimeout(resolve));

/**
 * Stops the drawing, which only takes time: the texts are read from the nodes. The game continues, as on a
 * phone that needs the graphics card for something else.
 */
function stopPainting(): void {
  const screen = document.querySelector('canvas')!;
  if (screen.style.display === 'none') return;
  screen.getContext('webgl2')!.getExtension('WEBGL_lose_context')!.loseContext();
  // If it were visible, the page would be laid out again with each change of its size.
  screen.style.display = 'none';
}

/** Lets the game's time run as fast as the machine can, until `isEnough` or the end of the time. */
async function play(seconds: number, isEnough: () => boolean = () => false): Promise<void> {
  const clock = window.playClock!;
  stopPainting();
  // Between two looks time stands still, so that a slow machine sees the same.
  clock.stop();
  for (let left = seconds; left > 0 && !isEnough(); ) {
    clock.pass(FRAME * 1000);
    if (!isLoading()) left -= FRAME;
    await yieldToTasks();
  }
}

/** Waits until nothing new appears and nothing moves. */
async function waitUntilStill(root: Node): Promise<void> {
  let stillFor = 0;
  await play(LONGEST_ENTRANCE, () => {
    stillFor = isLoading() || isMoving(root) ? 0 : stillFor + FRAME;
    return stillFor > STILL_TIME;
  });
}

/** Returns the texts on each screen. The nodes stay the same and are laid out again. */
async function readOnScreens(screens: Screens, root: Node): Promise<ShownTexts> {
  await waitUntilStill(root);
  const texts: Record<string, ShownText> = {};
  for (const [name, { width, height }] of Object.entries(screens)) {
    view.setFrame(width, height);
    await play(LAYOUT_TIME);
    for (const [place, text] of Object.entries(read(root)))
      texts[`${name}${place}`] = { ...text, over: text.over.map((other) => `${name}${other}`) };
  }
  return texts;
}

/** Returns the texts of a window, on all its pages if it has several. */
async function readPages(screens: Screens, opened: Node): Promise<ShownTexts> {
  const texts = { ...(await readOnScreens(screens, opened)) };
  const closed = opened.getComponentsInChildren(TabButtonComponent).filter(({ toggled }) => !toggled);
  const passes = opened
    .getComponentsInChildren(BattlePassMainWindowLayoutComponent)
    .filter(({ _tasksTabOff }) => _tasksTabOff?.isLive);
  const turns = [
    ...closed.map((tab) => () => tab.handleClick()),
    ...passes.map((pass) => () => pass.selectTasksTab()),
  ];
  for (const turnOver of turns) {
    turnOver();
    Object.assign(texts, await readOnScreens(screens, opened));
  }
  return texts;
}

/** Returns the texts of the window that opens, if one does. */
async function readWindow(screens: Screens, open: () => Promise<unknown>): Promise<ShownTexts | null> {
  // After `stopPainting`, missing pictures would never arrive, and each window would wait for them.
  await picturesShown();
  const helper = service('WindowsHelper');
  void helper.closeAllWindows();
  await play(TIMEOUT, () => !helper.isWindowOpened());
  let isRefused = false;
  open().catch(() => {
    isRefused = true;
  });
  await play(TIMEOUT, () => isRefused || helper.getCurrentWindow()?.isShowed === true);
  const shown = helper.getCurrentWindow();
  return shown?.isShowed ? readPages(screens, shown.node) : null;
}

interface Page {
  /** Each page has actions of its own. */
  open(action: never, options?: object): Promise<unknown>;
}

/** Each puts a text into a label in the same way as the game does. */
const writers = {
  plain: (key: TextKey, label: languageTranslator) => label.setString(key, [SAMPLE_NUMBER, SAMPLE_NUMBER]),
  item: (type: string, label: languageTranslator) => showRaw(label, titleOf(type).replace('\n', ' ')),
  /** The game types it letter by letter, but lays it out at once. */
  speech(key: string, label: languageTranslator) {
    label.getLabel()!.string = fitSpeech(label, speechOf(key));
  },
};

/** What the test can do and read. */
const report = {
  speak,
  byAction: (screens: Screens, page: Page, action: string, options: object) =>
    readWindow(screens, () => page.open(action as never, options)),
  /** Opens a window with only the options of its own row. */
  byKey: (screens: Screens, key: string) =>
    readWindow(screens, async () => {
      await service('WindowsHelper').loadWindow(key);
      const windowManager = service('WindowManager');
      await windowManager.open(await windowManager.create(key));
    }),
  onScreen: (screens: Screens) => readOnScreens(screens, director.scene!.canvas),
  /** Returns how each of the texts looks in the same label. */
  inPlace(
    path: string,
    kind: keyof typeof writers,
    keys: readonly string[],
  ): Readonly<Record<string, Letters>> {
    const label = localisedLabelOn(findNode(path)) as languageTranslator;
    return Object.fromEntries(
      keys.map((key) => {
        writers[kind](key as TextKey, label);
        const { text, size, isCut } = lettersOf(label.getLabel()!)!;
        return [key, { text, size, isCut }];
      }),
    );
  },
};

declare global {
  interface Window {
    shownTexts: typeof report;
  }
}

window.shownTexts = report;
