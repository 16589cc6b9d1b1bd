import { type Container, Matrix, Sprite, RenderTexture as Target, type WebGLRenderer } from 'pixi.js';
import type { RenderTexture } from '../assets';
import { view } from '../view';
import { targetOf } from './textures';

/** Draws the whole visible area into a camera's texture. */
export function renderToTexture(pixi: WebGLRenderer, scene: Container, texture: RenderTexture): void {
  const { width, height } = texture;
  const scaleX = width / view.visibleSize.width;
  const scaleY = height / view.visibleSize.height;
  // Uses another texture first, because the scene itself may show this one.
  const intermediate = Target.create({ width, height });
  // In the scene, y is 0 at the lower edge and negative above it.
  paint(pixi, scene, intermediate, new Matrix(scaleX, 0, 0, scaleY, 0, height));
  const copy = new Sprite(intermediate);
  const target = targetOf(texture);
  paint(pixi, copy, target, new Matrix());
  copy.destroy();
  intermediate.destroy(true);
  texture.reader = () => read(pixi, target);
}

function paint(pixi: WebGLRenderer, container: Container, target: Target, transform: Matrix): void {
  pixi.render({ container, target, transform, clear: true, clearColor: [0, 0, 0, 0] });
}

/**
 * Returns the pixels as callers expect them: the bottom row first, colours not multiplied by their opacity.
 */
function read(pixi: WebGLRenderer, target: Target): Uint8Array {
  const { pixels, width, height } = pixi.extract.pixels(target);
  const turned = new Uint8Array(pixels.length);
  const row = width * 4;
  for (let y = 0; y < height; y++) {
    turned.set(pixels.subarray(y * row, (y + 1) * row), (height - 1 - y) * row);
  }
  for (let i = 0; i < turned.length; i += 4) {
    const alpha = turned[i + 3];
    if (alpha === 0 || alpha === 255) continue;
    for (let part = i; part < i + 3; part++) {
      turned[part] = Math.min(255, Math.round((turned[part] * 255) / alpha));
    }
  }
  return turned;
}
