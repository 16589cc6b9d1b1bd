import { Component, component, globals, type Rect, type Size } from '@quorvane/stage';
import { itemPlaces } from '#scripts/configs/meta/itemVocabulary';
import type { Point } from '../roomGlobals';
import { perspectiveOf } from './roomPerspective';

/** Things are shown at a scale of `A` times their position on one axis, plus `B`. */
export interface PositionPlaceOptions {
  /** How far the two ends of the surface are from 0, added up: its width if 0 lies between them. */
  lengthX: number;
  /** The same for its height. */
  lengthY: number;
  Ax?: number;
  Bx?: number;
  Ay?: number;
  By?: number;
}

/** How things look at a point of a surface. What is left out stays as it is. */
export interface PositionRatio {
  scale?: number;
  /** Position across the surface, from -0.5 to 0.5. Not read, as the lean already follows from it. */
  distortionRatio?: number;
  /** Degrees, like `rotationY`. */
  rotationX?: number;
  rotationY?: number;
}

const { top, bottom, leftSide, rightSide } = itemPlaces;

const hundredths = (value: number): number => Math.round(100 * value) / 100;

/** How many times more slowly sizes change outside a room's `band`. */
const SLOWDOWN = 1.25;

/** On a steep floor, sizes grow exponentially: from 0.6 where the linear size is 0.85, to 1.7 at 1.27. */
const STEEPNESS = (Math.log(170) - Math.log(60)) / 42;

/** Tells how large things look, and how they lean, at a point of a surface. */
@component('itemPositionPlaceMetaComponent', { menu: 'Ruzid/Main/Items/ItemPositionPlaceComponent' })
export class itemPositionPlaceMetaComponent extends Component {
  itemPlaceId: number = itemPlaces.top;

  getPositionPlaceOptions(box: Rect): PositionPlaceOptions {
    const [minX, maxX, minY] = [box.x, box.x + box.width, box.y].map(Math.abs);
    const lengthX = minX + maxX;
    const lengthY = minY + Math.abs(box.y + box.height);
    const { factor } = perspectiveOf(globals.currentRoom?.configId);
    const lengths = { lengthX, lengthY };
    switch (this.itemPlaceId) {
      case top:
        return { ...lengths, Ay: factor / lengthY, By: (factor * minY) / lengthY };
      case bottom:
        return { ...lengths, Ay: -factor / lengthY, By: (factor * minY) / lengthY };
      case leftSide:
        return { ...lengths, Ax: -factor / lengthX, Bx: (factor * maxX) / lengthX };
      case rightSide:
        return { ...lengths, Ax: factor / lengthX, Bx: (factor * minX) / lengthX };
      default:
        return lengths;
    }
  }

  /** Returns the size that something has when it just fits at the end where things are largest. */
  getMaxRestrictAreaSize({ width, height }: Size): Size {
    const box = this.node.boundingBox();
    const { Ax, Bx = 0, Ay, By = 0 } = this.getPositionPlaceOptions(box);
    let growth = 1;
    if (Ax !== undefined) growth = sizeAtEnd(width, box.width, Ax, Bx);
    else if (Ay !== undefined) growth = sizeAtEnd(height, box.height, Ay, By);
    return { width: width * growth, height: height * growth };
  }

  findPositionRatio(point: Point): PositionRatio {
    const box = this.node.boundingBox();
    const options = this.getPositionPlaceOptions(box);
    const { add, tilt } = perspectiveOf(globals.currentRoom?.configId);
    const size = hundredths(linearSize(options, point));
    const alongX = hundredths((point.x + Math.abs(box.x)) / options.lengthX) - 0.5;
    const alongY = hundredths((point.y + Math.abs(box.y)) / options.lengthY) - 0.5;
    switch (this.itemPlaceId) {
      case top:
        return { scale: size + add.top };
      case bottom: {
        const scale = this.floorSize(options, point);
        return { scale, distortionRatio: alongX, rotationX: lean(tilt.bottom, alongX, scale) };
      }
      case leftSide:
      case rightSide: {
        const side = this.itemPlaceId === leftSide ? 'leftSide' : 'rightSide';
        const scale = size + add[side];
        return { scale, distortionRatio: alongY, rotationY: lean(tilt[side], alongY, scale) };
      }
      default:
        return {};
    }
  }

  private floorSize(options: PositionPlaceOptions, point: Point): number {
    const { add, band, isFloorSteep } = perspectiveOf(globals.currentRoom?.configId);
    const exact = linearSize(options, point);
    if (isFloorSteep) return Math.round(Math.exp(Math.log(60) + STEEPNESS * (100 * exact - 85))) / 100;
    const size = hundredths(exact);
    if (!band) return size + add.bottom;
    const lowest = size < band.low ? band.low - (band.low - size) / SLOWDOWN : band.low;
    const highest = size > band.high ? band.high + (size - band.high) / SLOWDOWN : band.high;
    return Math.min(highest, Math.max(lowest, size + add.bottom));
  }
}

function linearSize({ Ax, Bx = 0, Ay, By = 0 }: PositionPlaceOptions, { x, y }: Point): number {
  if (Ax !== undefined) return Ax * x + Bx;
  return Ay === undefined ? 1 : Ay * y + By;
}

/** Degrees. What lies far away leans more. */
const lean = (strength: number, position: number, scale: number): number =>
  scale ? hundredths((strength * position) / scale) * (-1 / scale) : 0;

/** Returns the factor by which something looks larger when it reaches the end where things are largest. */
function sizeAtEnd(length: number, surface: number, a: number, b: number): number {
  // Things are largest at the far end of the axis if `a` is positive, and otherwise at its beginning. The
  // thing's middle is at `middle` when its edge touches that end. 0 is the middle of the surface here.
  const middle = (surface / 2 - (length * b) / 2) / ((length * a) / 2 + (a > 0 ? 1 : -1));
  return a * middle + b;
}
