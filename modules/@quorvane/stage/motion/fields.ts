import { Node } from '../nodes';

/** Where a moving field is at a share of its way. */
type Path = (share: number) => number;

/** Moves a field of the target; made when the motion starts, since it reads where that starts from. */
export interface Mover {
  moveTo(share: number): void;
}

type Fields = Record<string, number>;

/** Fields of a node that stand for others; by the real ones it is seen who moves what. */
const COMPOUND: Record<string, readonly string[]> = {
  scale: ['scaleX', 'scaleY'],
  position: ['x', 'y'],
  size: ['width', 'height'],
};

function realFields(target: object, field: string): readonly string[] {
  return (target instanceof Node && COMPOUND[field]) || [field];
}

interface Place {
  owner: Mover | null;
}

const places = new WeakMap<object, Map<string, Place>>();

/** Of two that tell a field where to be, the later one has it. */
function claim(target: object, field: string, owner: Mover): Place {
  const fields = places.get(target) ?? new Map<string, Place>();
  const place = fields.get(field) ?? { owner };
  place.owner = owner;
  places.set(target, fields.set(field, place));
  return place;
}

/** Brings a field along a path from where it is, whatever else would move it. */
export class Absolute implements Mover {
  private readonly place: Place;

  constructor(
    private readonly target: object,
    private readonly field: string,
    private readonly path: Path,
  ) {
    this.place = claim(target, field, this);
  }

  moveTo(share: number): void {
    if (this.place.owner === this) (this.target as Fields)[this.field] = this.path(share);
  }
}

/** Adds to a field, so that several add up. */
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
    // Only what others did is added to the start, or the sum would gather rounding errors.
    const now = fields[this.field] ?? 0;
    if (now !== this.written) this.from += now - this.written;
    fields[this.field] = this.from + this.path(share);
    this.written = fields[this.field];
  }
}

/** Several numbers that are only set as one, such as a colour. */
class AbsoluteRecord implements Mover {
  private readonly place: Place;
  private readonly from: Fields;

  constructor(
    private readonly target: object,
    private readonly field: string,
    private readonly to: Fields,
    private readonly adds: boolean,
  ) {
    this.from = { ...(target as Record<string, Fields>)[field] };
    this.place = claim(target, field, this);
  }

  moveTo(share: number): void {
    if (this.place.owner !== this) return;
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

/** At once; who moved the field before has lost it. */
export function setField(target: object, field: string, value: unknown): void {
  for (const real of realFields(target, field)) {
    const place = places.get(target)?.get(real);
    if (place) place.owner = null;
  }
  Reflect.set(target, field, value);
}

/** For fields that are numbers or records of them; with `adds` the values are steps, not ends. */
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
