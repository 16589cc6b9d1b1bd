/** An object of a picture: an emoji ("hammer") or a custom shape (":crate", see `tools/art/shapes`). */
export interface Layer {
  name: string;
  /** The middle of the object, from 0 to 1 across and down the picture. */
  x?: number;
  y?: number;
  /** 1 fills the picture. */
  scale?: number;
  /** Degrees clockwise. */
  turn?: number;
  /** Mirrors the object: left becomes right. */
  flip?: boolean;
  /** The colour of a custom shape. */
  paint?: string;
  /**
   * Things that stand in a custom shape: behind its front, in front of its back. Their places and scales are
   * relative to the shape.
   */
  holds?: readonly (string | Layer)[];
  /** Degrees around the colour wheel: keeps light and shade, changes the paint. */
  hue?: number;
  /** 0 is grey, 1 as drawn. */
  saturation?: number;
  /** 1 as drawn. */
  light?: number;
  /** Everything in shades of this colour. */
  tint?: string;
  /** From 0 to 1. */
  opacity?: number;
}

/** What a picture shows, from the back to the front. */
export interface Look {
  layers: readonly (string | Layer)[];
  /** Colour of a soft light behind everything. */
  glow?: string;
  /** How many glints lie over it. */
  sparkle?: number;
  /** A coloured disc under the objects; `frame` is the colour of its rim. */
  plate?: { paint: string; frame?: string };
  /** Fills its picture to the edges: no white rim around it, and no shadow. */
  isFlat?: true;
}
