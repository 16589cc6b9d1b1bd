/** The position of a pixel, or a point in node units that `Geometry.convertPoint` turns into one. */
export class Vector2D {
  constructor(
    public x = 0,
    public y = 0,
  ) {}

  static from(x: number, y: number): Vector2D {
    return new Vector2D(x, y);
  }

  clone(): Vector2D {
    return new Vector2D(this.x, this.y);
  }

  add(other: Vector2D): Vector2D {
    return new Vector2D(this.x + other.x, this.y + other.y);
  }

  sub(other: Vector2D): Vector2D {
    return new Vector2D(this.x - other.x, this.y - other.y);
  }

  mul(k: number): Vector2D {
    return new Vector2D(this.x * k, this.y * k);
  }

  div(k: number): Vector2D {
    return new Vector2D(this.x / k, this.y / k);
  }
}
