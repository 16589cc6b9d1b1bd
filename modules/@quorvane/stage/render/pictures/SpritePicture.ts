import type { Container } from 'pixi.js';
import type { SpriteFrame } from '../../assets';
import type { Sprite } from '../../widgets';
import { MeshPart } from '../batch/MeshPart';
import { type Blend, type Part, toTint } from '../batch/Part';
import { Quad } from '../batch/Quad';
import { textureOf } from '../textures';
import { NO_PARTS, type Picture } from './Picture';
import { filledMesh, type Mesh, slicedMesh, storedBox, tiledMesh } from './spriteMesh';

export class SpritePicture implements Picture {
  parts: readonly Part[] = NO_PARTS;

  constructor(
    private readonly sprite: Sprite,
    private readonly container: Container,
  ) {}

  update(): void {
    const { sprite } = this;
    const frame = sprite.spriteFrame;
    const texture = frame && textureOf(frame);
    if (!texture) {
      this.parts = NO_PARTS;
      return;
    }
    const part = sprite.type === 'simple' ? this.layQuad(frame) : this.layMesh(frame);
    const { r, g, b } = sprite.node.color;
    part.texture = texture;
    part.tint = toTint(r, g, b);
    part.blendMode = blendOf(sprite);
    part.batcherName = sprite.material === 'gray' ? 'gray' : 'default';
  }

  destroy(): void {}

  private layQuad(frame: SpriteFrame): Part {
    const { sprite } = this;
    const { x, y, width, height } = storedBox(frame, sprite.node.ownBox(), sprite.sizeMode === 'trimmed');
    let quad = this.parts[0];
    if (!(quad instanceof Quad)) {
      quad = new Quad(this.container);
      this.parts = [quad];
    }
    (quad as Quad).lay(x, y, width, height);
    return quad;
  }

  private layMesh(frame: SpriteFrame): Part {
    let part = this.parts[0];
    if (!(part instanceof MeshPart)) {
      part = new MeshPart(this.container);
      this.parts = [part];
    }
    (part as MeshPart).mesh = meshOf(this.sprite, frame);
    return part;
  }
}

function meshOf(sprite: Sprite, frame: SpriteFrame): Mesh {
  const box = sprite.node.ownBox();
  if (sprite.type === 'sliced') return slicedMesh(frame, box);
  if (sprite.type === 'tiled') return tiledMesh(frame, box);
  const { fillType, fillStart, fillRange, fillCenter } = sprite;
  return filledMesh(frame, box, { type: fillType, start: fillStart, range: fillRange, center: fillCenter });
}

function blendOf({ blend, sourceBlend }: Sprite): Blend {
  const mode = blend === 'additive' ? 'add' : 'normal';
  return sourceBlend === 'sourceAlpha' ? `${mode}-npm` : mode;
}
