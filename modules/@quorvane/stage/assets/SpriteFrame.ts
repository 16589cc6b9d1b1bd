import type { Rect, Size, Vec2 } from '../geometry';
import { Asset, type AssetType } from './Asset';
import type { Texture } from './Texture';

/** Borders that keep their size when a picture is stretched. */
export interface Insets {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

interface FrameShape {
  rect?: Rect;
  offset?: Vec2;
  originalSize?: Size;
  insets?: Insets;
  solid?: readonly Rect[];
}

/** A picture within a texture, stored without its transparent margins. All numbers are pixels, y down. */
export class SpriteFrame extends Asset {
  /** The stored part of the picture, measured from the texture's top left corner. */
  readonly rect: Readonly<Rect>;
  /** Where the stored part's top left corner lies in the whole picture. */
  readonly offset: Readonly<Vec2>;
  /** The whole picture, margins included. */
  readonly originalSize: Readonly<Size>;
  readonly insets: Readonly<Insets>;
  /** Boxes around what the stored part shows. Only those of furniture leave out its gaps. */
  readonly solid: readonly Rect[];

  /** Without a shape, the whole texture. */
  constructor(
    readonly texture: Texture,
    shape: FrameShape = {},
  ) {
    super();
    this.rect = shape.rect ?? { x: 0, y: 0, width: texture.width, height: texture.height };
    this.offset = shape.offset ?? { x: 0, y: 0 };
    this.originalSize = shape.originalSize ?? { width: this.rect.width, height: this.rect.height };
    this.insets = shape.insets ?? { left: 0, top: 0, right: 0, bottom: 0 };
    this.solid = shape.solid ?? [{ ...this.rect, x: 0, y: 0 }];
  }

  /** One address serves the picture and its texture. */
  as(type: AssetType): Asset | null {
    return this.texture instanceof type ? this.texture : null;
  }
}

type NamedFrames = Iterable<readonly [name: string, frame: SpriteFrame]>;

/** Frames that belong together, such as the steps of an animation. */
export class Atlas extends Asset {
  private cache: ReadonlyMap<string, SpriteFrame> | null = null;

  /** A function is only called when a frame is looked up, as most folders are never used as an atlas. */
  constructor(private readonly named: NamedFrames | (() => NamedFrames)) {
    super();
  }

  private get byName(): ReadonlyMap<string, SpriteFrame> {
    this.cache ??= new Map(typeof this.named === 'function' ? this.named() : this.named);
    return this.cache;
  }

  /** In the order in which the constructor got them. */
  frames(): SpriteFrame[] {
    return [...this.byName.values()];
  }

  frame(name: string): SpriteFrame | null {
    return this.byName.get(name) ?? null;
  }
}
