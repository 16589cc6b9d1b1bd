import { director, findNode, input, type Node, NodeEvent, type Vec2, view } from '@quorvane/stage';
import {
  type Cell,
  DragComponent,
  EmitOnTapComponent,
  type Grid,
  type World,
} from '@quorvane/tesselix/engine';
import { viewNodeOf } from '@quorvane/tesselix/view';
import { service } from '#scripts/common/services';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { gridOf } from '#scripts/merge-game/presentation/toolkit/boardPlaces';
import { SceneName } from '#scripts/scene-manager/SceneName';
import { deadEndOnBoard, mergingPairs, RoomVisits } from './deadEnds';
import type { Habit } from './habits';

const TOUCH_ID = 1;
/** Seconds from a touch to the look for the next thing to do, longer than the pause between saves. */
const TOUCH_INTERVAL = 2.5;
const SECONDS_TO_START = 10;
const SECONDS_TO_BOARD = 8;

/**
 * Paths of things that have to be touched before anything else can happen. The first pattern that matches
 * something counts.
 */
const URGENT = [
  /dialogManager$/,
  /\/dialog\/next$/,
  /windows\/.*footer.*button$/,
  /windows\/.*close$/,
  /windows\/.*\/(buttons\/\w+|go|start)$/,
  /windows\/.*button$/,
  // A piece of furniture that is still to be chosen.
  /miniShop\/frame\/onApply$/,
];
/** Buttons that appear rarely but change a lot: they unlock or choose furniture, or lead to another room. */
const RARE = /onUnlock$|miniShop\/frame\/strip\/cards\/card$|card\/strip\/enter$/;
/** An order that is handed in, and a thing that is sold. */
const MAKES_ROOM = /(orders\/order|itemPanel\/.*sale)$/;
/** Buttons with a price. */
const FOR_SALE = /buy|offer|price/;
/** These take touches but do nothing. */
const IDLE = /(frame|list|windows|view|column|row|line|content|field|furniture|board|step|Canvas)$/;

/** A simulated player who can touch everything, and mostly does what leads on. */
export class Player {
  private readonly touched = new Map<string, number>();
  private readonly visits = new RoomVisits();

  constructor(
    private readonly random: () => number,
    private readonly wait: (seconds: number) => Promise<void>,
    private readonly habit: Habit,
  ) {}

  /** Where he is: the scene, and the window in front of it. */
  get place(): string {
    const window = service('WindowsHelper').getCurrentWindowKey();
    return [director.scene?.name, window].filter(Boolean).join('/');
  }

  /** The key of the text on the window in front of him. */
  get text(): unknown {
    const window = service('WindowsHelper').getCurrentWindow();
    return window?.getLayout('content')?.getOptions()['text'];
  }

  /** Why he can't go on, whatever he touches. */
  get deadEnd(): string | null {
    const world = currentWorld();
    return this.visits.deadEnd ?? (world && deadEndOnBoard(world));
  }

  /** Milliseconds until each of the running events ends. */
  get eventsLeft(): number[] {
    const left = service('EventGameManager')
      .getActiveEvents()
      .map((event) => Number(event.timeLeftForEnd));
    return left.filter((time) => time > 0);
  }

  /** Does something and returns what it was, or null if there was nothing to touch. */
  async act(): Promise<string | null> {
    // Starts a save, so that all later ones have to wait. That is the worst moment for the soak test to kill
    // the game.
    service('userStorage').setParam('touches', this.random());
    await this.wait(0.1);
    this.lookAround();
    const deed =
      (this.random() < 0.2 && this.followHand()) ||
      (this.random() < this.habit.merges && (await this.playBoard())) ||
      (this.random() < 0.5 && this.tapRare()) ||
      this.tapSomething();
    await this.wait(TOUCH_INTERVAL);
    return deed;
  }

  /** Accepts every gift and listens to every talk that waits for the player, in the room and at the board. */
  async takeWhatIsDue(): Promise<void> {
    await this.wait(SECONDS_TO_START);
    await this.answer();
    if (!this.tap(reachable().find(({ name }) => name === 'playMerge'))) return;
    await this.wait(SECONDS_TO_BOARD);
    await this.answer();
  }

  private async answer(): Promise<void> {
    const asked = new Map<string, number>();
    // Ends when there has been nothing to answer three times in a row.
    for (let triesLeft = 3, looks = 0; triesLeft > 0 && looks < 60; triesLeft--) {
      this.lookAround();
      const nodes = reachable().filter((node) => !FOR_SALE.test(pathOf(node)));
      const matches = URGENT.map((path) => nodes.filter((node) => path.test(pathOf(node))));
      const asking = matches.find(({ length }) => length > 0) ?? [];
      // The answers take turns, as a player who always says "Stay" would never get away.
      const times = asked.get(this.place) ?? 0;
      asked.set(this.place, times + 1);
      // Three more tries: the loop subtracts one at once.
      if (this.tap(asking[times % asking.length])) triesLeft = 4;
      looks++;
      await this.wait(TOUCH_INTERVAL);
    }
  }

  /** Touches where the hand of a lesson points. */
  private followHand(): string | null {
    const hand = findNode('Canvas/hand');
    if (!hand?.activeInHierarchy) return null;
    this.touch(hand.toWorld({ x: 0, y: 0 }));
    return 'follows the hand';
  }

  private lookAround(): void {
    this.visits.see(director.scene?.name === SceneName.Main, () => reachable().map(pathOf));
  }

  private async playBoard(): Promise<string | null> {
    if (service('WindowsHelper').isWindowOpened()) return null;
    return this.habit.isThorough ? this.mergeOn() : this.tryItems();
  }

  /** Merges everything possible, then taps for more items. If the board is full, he serves or sells. */
  private async mergeOn(): Promise<string | null> {
    let cells = itemsOnBoard();
    let pair = this.pick(mergingPairs(cells));
    for (let before = Number.POSITIVE_INFINITY; pair && cells.length < before; ) {
      before = cells.length;
      this.merge(pair);
      await this.wait(1);
      cells = itemsOnBoard();
      pair = this.pick(mergingPairs(cells));
    }
    const isFull = !currentBoard()?.findCell(({ isEmpty }) => isEmpty);
    const wanted = isFull ? DragComponent.KEY : EmitOnTapComponent.KEY;
    const item = this.pick(cells.filter((cell) => cell.getEntity()!.hasEnabledComponent(wanted)));
    if (!item) return currentBoard() && 'waits';
    const deed = this.tapItem(item);
    // The first touch only selects the item.
    await this.wait(0.5);
    if (!isFull) return this.tapItem(item) && deed;
    const helper = this.pick(reachable().filter((node) => MAKES_ROOM.test(pathOf(node))));
    return this.tap(helper) ? `makes room: ${pathOf(helper!)}` : deed;
  }

  private tryItems(): string | null {
    const full = itemsOnBoard();
    const movable = full.filter((cell) => cell.getEntity()!.hasEnabledComponent('drag'));
    const pairs = movable.flatMap((cell) =>
      full
        .filter((other) => other !== cell && other.getEntity()!.type === cell.getEntity()!.type)
        .map((other): [Cell, Cell] => [cell, other]),
    );
    const item = this.pick(movable);
    if (this.random() < 0.5 && item) return this.tapItem(item);
    const pair = this.pick(pairs);
    return pair ? this.merge(pair) : null;
  }

  private tapItem(cell: Cell): string {
    // The first of two touches may have used it up.
    const type = cell.getEntity()?.type ?? 'an item that is gone';
    this.touch(middleOf(viewNodeOf(cell)!));
    return `taps ${type}`;
  }

  private merge(pair: readonly [Cell, Cell]): string {
    const { type } = pair[0].getEntity()!;
    const [from, to] = pair.map((cell) => middleOf(viewNodeOf(cell)!)) as [Vec2, Vec2];
    input.touchStart(TOUCH_ID, from.x, from.y);
    for (const share of [0.25, 0.5, 0.75, 1])
      input.touchMove(TOUCH_ID, from.x + (to.x - from.x) * share, from.y + (to.y - from.y) * share);
    input.touchEnd(TOUCH_ID, to.x, to.y);
    return `merges ${type}`;
  }

  /** Returns what the player likes to touch, or everything if there is nothing of that kind. */
  private findTargets(): Node[] {
    const nodes = reachable();
    const { only, untilLevel = Number.POSITIVE_INFINITY } = this.habit;
    // During a talk the player can only touch what the story wants him to.
    if (nodes.some(({ name }) => name === 'dialogManager')) return nodes;
    if (!only || service('userStorage').getResource(resourcesEnum.experienceLevel) >= untilLevel)
      return nodes;
    const his = nodes.filter((node) => [only, ...URGENT].some((path) => path.test(pathOf(node))));
    return his.length > 0 ? his : nodes;
  }

  private tapRare(): string | null {
    const rare = this.pick(this.findTargets().filter((node) => RARE.test(pathOf(node))));
    return this.tap(rare) ? `taps ${pathOf(rare!)}` : null;
  }

  /** Prefers things that the player has rarely touched. Equal things count as one. */
  private tapSomething(): string | null {
    const nodes = this.findTargets();
    const all = [...new Set(nodes.map(pathOf))];
    const useful = all.filter((path) => !IDLE.test(path));
    const paths = useful.length > 0 ? useful : all;
    const timesTouched = (path: string): number => this.touched.get(path) ?? 0;
    const [path] = [this.pick(paths), this.pick(paths), this.pick(paths)].sort(
      (a = '', b = '') => timesTouched(a) - timesTouched(b),
    );
    if (!path) return null;
    this.touched.set(path, timesTouched(path) + 1);
    this.tap(this.pick(nodes.filter((node) => pathOf(node) === path)));
    return `taps ${path}`;
  }

  private tap(node: Node | undefined): boolean {
    if (!node) return false;
    this.touch(middleOf(node));
    return true;
  }

  private touch({ x, y }: Vec2): void {
    input.touchStart(TOUCH_ID, x, y);
    input.touchEnd(TOUCH_ID, x, y);
  }

  private pick<T>(list: readonly T[]): T | undefined {
    return list[Math.floor(this.random() * list.length)];
  }
}

const currentWorld = (): World | null =>
  director.scene?.name === SceneName.Merge
    ? (service('MergeGameManager').getCurrentGame()?.getWorld() ?? null)
    : null;

function currentBoard(): Grid | null {
  const world = currentWorld();
  return world && gridOf(world);
}

/** Cells with something in them, while he is at the board. */
const itemsOnBoard = (): Cell[] => currentBoard()?.filterCells((cell) => cell.getEntity() !== null) ?? [];

/** Returns the nodes that would receive a touch at their centre. */
function reachable(): Node[] {
  const { width, height } = view.visibleSize;
  const found: Node[] = [];
  const visit = (node: Node): void => {
    if (!node.activeInHierarchy) return;
    const isTouched = node.hasListener(NodeEvent.TOUCH_END) || node.hasListener(NodeEvent.TOUCH_START);
    const { x, y } = middleOf(node);
    const isInSight = x > 0 && y > 0 && x < width && y < height;
    if (isTouched && isInSight && input.nodeAt(x, y) === node) found.push(node);
    for (const child of node.children) visit(child);
  };
  if (director.scene) visit(director.scene);
  return found;
}

function middleOf(node: Node): Vec2 {
  const box = node.ownBox();
  return node.toWorld({ x: box.x + box.width / 2, y: box.y + box.height / 2 });
}

const pathOf = (node: Node): string => (node.parent ? `${pathOf(node.parent)}/${node.name}` : node.name);
