import { type Node, type Tween, tween } from '@quorvane/stage';
import {
  type Cell,
  type Entity,
  type Grid,
  LAYER_DEFAULT,
  type State,
  type World,
} from '@quorvane/tesselix/engine';
import { AnimationData, FunctionAnimation, GameActionBuilder } from '@quorvane/tesselix/view';
import { itemNode, itemView } from '#scripts/merge-game/presentation/toolkit/itemViews';
import { DataComponent, type EntityData } from '../engine/balloonComponents';
import { bodyOf, CLOUD, COLOURS, partOf, STAR } from './balloonParts';

const STAR_CHANCE = 0.2;

/** The world's notes. `notFirstRun` is unset for the first board of a window, which isn't animated. */
const dataOf = (world: World): EntityData => world.getComponent(DataComponent.KEY)!.data;

const grids = (state: State<Grid | Grid[]> | null): Grid[] => [state?.data ?? []].flat();

/**
 * Seconds until the wave reaches the cell. It runs up the diagonal from the lower right, and from there to
 * the left and upwards.
 */
function arrivalAt({ row, col }: Cell, { rows, cols }: Grid): number {
  const last = Math.max(rows, cols) - 1;
  const onDiagonal = Math.max(row, col);
  return 0.13 * (last - onDiagonal) + 0.1 * (onDiagonal - Math.min(row, col));
}

const scaled = (scale: number) => ({ scaleX: scale, scaleY: scale });

/** Waits, and then scales the node step by step; each step has its seconds and its scale. */
function grow(node: Node | null, wait: number, ...steps: readonly (readonly [number, number])[]): void {
  if (!node) return;
  const growth: Tween<Node> = tween(node).delay(wait);
  for (const [seconds, scale] of steps) growth.to(seconds, scaled(scale));
  growth.start();
}

/** Gives a colour to balloons that have none yet, and makes them grow. */
export class BalloonsAppearAnimationBuilder extends GameActionBuilder {
  constructor(private readonly _world: World) {
    super();
  }

  override build(state: State<Grid | Grid[]> | null): AnimationData[][] {
    const grows = dataOf(this._world).notFirstRun === true;
    return grids(state).map((grid) => [
      new AnimationData(
        null,
        new FunctionAnimation(() => {
          for (const cell of grid.cells.flat()) {
            const balloon = cell.getEntity(LAYER_DEFAULT);
            if (!balloon || !itemView(balloon)) continue;
            paint(balloon);
            if (grows) appear(balloon, arrivalAt(cell, grid));
          }
        }),
      ),
    ]);
  }
}

function paint(balloon: Entity): void {
  const notes = balloon.getComponent(DataComponent.KEY);
  if (!notes || notes.data.holders) return;
  const colour = COLOURS[Math.floor(Math.random() * COLOURS.length)]!;
  const holders = Math.random() < STAR_CHANCE ? [colour, STAR] : [colour];
  notes.data = { holders };
  for (const key of holders) {
    const part = partOf(balloon, key);
    if (part) part.active = true;
  }
}

function appear(balloon: Entity, wait: number): void {
  const cloud = partOf(balloon, CLOUD);
  if (cloud) cloud.scale = 0.3;
  grow(cloud, wait, [0.13, 1], [0.1, 1.1], [0.1, 1]);
  for (const part of [bodyOf(balloon), partOf(balloon, STAR)]) {
    if (part) part.scale = 0;
    grow(part, wait + 0.13, [0.1, 0.4], [0.1, 1.1], [0.1, 1]);
  }
}

/** Shows toys only once their balloons hide them. */
export class ToysAppearAnimationBuilder extends GameActionBuilder {
  constructor(
    private readonly _layer: number,
    /** Seconds. */
    private readonly _delay: number,
    private readonly _world: World,
  ) {
    super();
  }

  override build(state: State<Grid | Grid[]> | null): AnimationData[][] {
    const notes = dataOf(this._world);
    const fades = notes.notFirstRun === true;
    return grids(state).map((grid) => {
      const toys = new Set(grid.cells.flat().map((cell) => cell.getEntity(this._layer)));
      const nodes = [...toys].flatMap((toy) => itemNode(toy) ?? []);
      // Hidden before the first frame, or they would flash up.
      if (fades) for (const node of nodes) node.opacity = 0;
      const show = (): void => {
        notes.notFirstRun = true;
        if (!fades) return;
        for (const node of nodes) tween(node).delay(this._delay).to(0.2, { opacity: 255 }).start();
      };
      return [new AnimationData(null, new FunctionAnimation(show))];
    });
  }
}
