import { Node } from '../nodes';

/** Maps the progress of a motion to its field's value, or to what is added to it. */
type Path = (share: number) => number;

/** Moves a field of the target. It is made when the motion starts, because it reads the start value. */
export interface Mover {
  moveTo(share: number): void;
}

type Fields = Record<string, number>;

/** Node fields that stand for others. Which motion owns a field is tracked by the real ones. */
const COMPOUND: Record<string, readonly string[]> = {
  scale: ['scaleX', 'scaleY'],
  position: ['x', 'y'],
  size: ['width', 'height'],
};

function realFields(target: object, field: string): readonly string[] {
  return (target instanceof Node && COMPOUND[field]) || [field];
}

/** Which mover may set a field. All movers that have claimed the field share this record. */
interface Ownership {
  owner: Mover | null;
}

const ownerships = new WeakMap<object, Map<string, Ownership>>();

/** Gives the field to a new owner: of two movers that set its value, the later one wins. */
function claim(target: object, field: string, owner: Mover): Ownership {
  const fields = ownerships.get(target) ?? new Map<string, Ownership>();
  const ownership = fields.get(field) ?? { owner };
  ownership.owner = owner;
  ownerships.set(target, fields.set(field, ownership));
  return ownership;
}

/** Moves a field along a path from its current value, until a later mover takes the field over. */
export class Absolute implements Mover {
  private readonly ownership: Ownership;

  constructor(
    private readonly target: object,
    private readonly field: string,
    private readonly path: Path,
  ) {
    this.ownership = claim(target, field, this);
  }

  moveTo(share: number): void {
    if (this.ownership.owner === this) (this.target as Fields)[this.field] = this.path(share);
  }
}

/** Adds to a field, so that several motions add up. */
export class Relative implements Mover {
  private from: number;
  private written: number;

  constructor(
    private readonly target: object,
    private readonly field: string,
    private readonly path: Path,
  ) {
    this.from = this.written = (target as Fields)[field] ?? 0;
  }

  moveTo(share: number): void {
    const fields = this.target as Fields;
    // Only changes by others are added to the start, or rounding errors would accumulate.
    const now = fields[this.field] ?? 0;
    if (now !== this.written) this.from += now - this.written;
    fields[this.field] = this.from + this.path(share);
    this.written = fields[this.field];
  }
}

/** Moves several numbers that can only be set together, such as a colour. */
class AbsoluteRecord implements Mover {
  private readonly ownership: Ownership;
  private readonly from: Fields;

  constructor(
    private readonly target: object,
    private readonly field: string,
    private readonly to: Fields,
    private readonly adds: boolean,
  ) {
    this.from = { ...(target as Record<string, Fields>)[field] };
    this.ownership = claim(target, field, this);
  }

  moveTo(share: number): void {
    if (this.ownership.owner !== this) return;
    const value: Fields = { ...this.from };
    for (const [part, to] of Object.entries(this.to)) {
      const from = this.from[part] ?? 0;
      value[part] = from + (this.adds ? to : to - from) * share;
    }
    (this.target as Record<string, Fields>)[this.field] = value;
  }
}

function moverTo(target: object, field: string, to: number): Mover {
  const from = (target as Fields)[field] ?? 0;
  return new Absolute(target, field, (share) => (share === 1 ? to : from + (to - from) * share));
}

function moverBy(target: object, field: string, by: number): Mover {
  return new Relative(target, field, (share) => by * share);
}

/** Sets a field immediately. A mover that owned the field loses it. */
export function setField(target: object, field: string, value: unknown): void {
  for (const real of realFields(target, field)) {
    const ownership = ownerships.get(target)?.get(real);
    if (ownership) ownership.owner = null;
  }
  Reflect.set(target, field, value);
}

/**
 * Makes movers for fields that are numbers or records of numbers. With `adds`, the values are added to the
 * current ones.
 */
export function moversFor(target: object, values: object, adds: boolean): Mover[] {
  const make = adds ? moverBy : moverTo;
  return Object.entries(values).flatMap(([field, value]: [string, number | Fields]) => {
    if (typeof value === 'number') {
      return realFields(target, field).map((real) => make(target, real, value));
    }
    const parts = realFields(target, field);
    if (parts.length > 1)
      return parts.filter((part) => part in value).map((part) => make(target, part, value[part]));
    return [new AbsoluteRecord(target, field, value, adds)];
  });
}
