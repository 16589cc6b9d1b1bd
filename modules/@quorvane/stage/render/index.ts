import { Renderer, type RendererOptions } from './Renderer';

export { isDecoding } from './decodeImage';

export type { Renderer, RendererOptions };

/** Shows the running scene on a canvas, at the end of each frame of the director. */
export function startRenderer(canvas: HTMLCanvasElement, options: RendererOptions = {}): Promise<Renderer> {
  return Renderer.start(canvas, options);
}
