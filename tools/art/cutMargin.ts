import { Resvg } from '@resvg/resvg-js';

/** The inner part of a drawing as a drawing of its own. */
export function cutMargin(svg: string, margin: number): string {
  const whole = new Resvg(svg).render();
  const [width, height] = [whole.width - 2 * margin, whole.height - 2 * margin];
  const png = whole.asPng().toString('base64');
  return `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${width}" height="${height}"><image x="${-margin}" y="${-margin}" width="${whole.width}" height="${whole.height}" href="data:image/png;base64,${png}"/></svg>`;
}
