/** One of two ways to draw the same picture. */
export interface Contender {
  /** One frame in which every node moves. */
  moving(): void;
  /** One frame in which nothing does. */
  still(): void;
}

export const WIDTH = 320;
export const HEIGHT = 180;
export const NODES = 1000;
export const SPRITES_PER_NODE = 5;

/** Returns a node's position in a frame. It is within the picture, whether y points up or down. */
export function orbit(node: number, frame: number): { x: number; y: number } {
  // Steps of 2.4, the golden angle, spread the nodes evenly.
  const turn = node * 2.4 + frame * 0.02;
  const reach = Math.sqrt(node / NODES);
  return {
    x: WIDTH * (0.5 + reach * 0.45 * Math.cos(turn)),
    y: HEIGHT * (0.5 + reach * 0.45 * Math.sin(turn)),
  };
}

/** Draws the one picture that all sprites show. */
export function drawDot(): HTMLCanvasElement {
  const canvas = document.createElement('canvas');
  canvas.width = canvas.height = 8;
  const context = canvas.getContext('2d')!;
  context.fillStyle = '#e0a040';
  context.arc(4, 4, 3, 0, Math.PI * 2);
  context.fill();
  return canvas;
}
