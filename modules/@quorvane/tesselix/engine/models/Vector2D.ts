/** A step or a place on a grid: x counts columns, y counts rows downwards. */
export class Vector2D {
  static readonly ZERO = new Vector2D(0, 0);
  static readonly DOWN = new Vector2D(0, 1);
  static readonly UP = new Vector2D(0, -1);
  static readonly RIGHT = new Vector2D(1, 0);
  static readonly LEFT = new Vector2D(-1, 0);

  constructor(
    public x = 0,
    public y = 0,
  ) {}

  get length(): number {
    return Math.hypot(this.x, this.y);
  }

  isEqual(other: Vector2D): boolean {
    return this.x === other.x && this.y === other.y;
  }

  isZero(): boolean {
    return this.isEqual(Vector2D.ZERO);
  }

  /** `0 - x` and not `-x`, which would turn 0 into -0. */
  inverse(): Vector2D {
    return new Vector2D(0 - this.x, 0 - this.y);
  }

  clone(): Vector2D {
    return new Vector2D(this.x, this.y);
  }

  toString(): string {
    return `(${this.x}, ${this.y})`;
  }
}
