import { type Size, type Vec2, vec2 } from '@quorvane/stage';

/**
 * Ways to scale a node to its reference: its parent, the canvas, another node or the screen. If several are
 * set, the order in `fitScale` decides.
 */
export interface Fit {
  /** Covers the whole reference. */
  scaleByFitSize: boolean;
  /** Multiplies its scale by the reference's width or height over its own. With both set, by the smaller. */
  scaleByWidth: boolean;
  scaleByHeight: boolean;
  /** Fits the longer side of the reference. */
  scaleByMaxSize: boolean;
  /** Fits the shorter side of the reference. */
  scaleByMinSize: boolean;
  scaleByDevicePixelRatio: boolean;
  /** If the reference is wider than high, the scale is its width divided by its height. */
  scaleIfWidthMoreHeight: boolean;
  /** If the reference is higher than wide, the scale is its height divided by its width. */
  scaleIfHeightMoreWidth: boolean;
  /** Shrinks a node that is wider than the reference. */
  scaleIfWidthMoreTargetWidth: boolean;
  /** Shrinks a node that is higher than the reference. */
  scaleIfHeightMoreTargetHeight: boolean;
  /** Keeps its size on the screen while the reference is scaled. */
  steadyScale: boolean;
}

/** What the node was like before it was fitted. */
export interface OriginalSize extends Size {
  scaleX: number;
  scaleY: number;
  signX: number;
  signY: number;
}

interface FitContext {
  /** The reference's size. */
  size: Size;
  origin: OriginalSize;
  /** The reference's own scale, where it has one. */
  referenceScale: number | null;
  pixelRatio: number;
}

/** Not used yet. */
export function fitScale(fit: Fit, { size, origin, referenceScale, pixelRatio }: FitContext): Vec2 {
  const { width: w, height: h } = size;
  const widthRatio = origin.width ? w / origin.width : 0;
  const heightRatio = origin.height ? h / origin.height : 0;
  const byOwn = (factor: number): Vec2 => vec2(origin.scaleX * factor, origin.scaleY * factor);
  // Keeps only the sign of the node's own scale, so that a mirrored node stays mirrored.
  const mirrored = (scale: number): Vec2 => vec2(scale * origin.signX, scale * origin.signY);
  const hasSize = widthRatio > 0 && heightRatio > 0;

  if (fit.scaleByDevicePixelRatio) return mirrored(pixelRatio);
  if (fit.scaleByFitSize && hasSize) return mirrored(Math.max(widthRatio, heightRatio));
  if (fit.scaleByMinSize || fit.scaleByMaxSize) {
    if (fit.scaleByMinSize && heightRatio && w > h) return mirrored(heightRatio);
    if (fit.scaleByMinSize && widthRatio && h > w) return mirrored(widthRatio);
    if (fit.scaleByMaxSize && heightRatio && h > w) return mirrored(heightRatio);
    if (fit.scaleByMaxSize && widthRatio && w > h) return mirrored(widthRatio);
    return byOwn(1);
  }
  if (fit.steadyScale && referenceScale !== null) return byOwn(1 / referenceScale);
  if (fit.scaleByWidth && fit.scaleByHeight && hasSize) return byOwn(Math.min(widthRatio, heightRatio));
  if (fit.scaleByWidth && !fit.scaleByHeight && widthRatio) return byOwn(widthRatio);
  if (fit.scaleByHeight && !fit.scaleByWidth && heightRatio) return byOwn(heightRatio);
  if (fit.scaleIfWidthMoreHeight && h && w > h) return mirrored(w / h);
  if (fit.scaleIfHeightMoreWidth && w && h > w) return mirrored(h / w);
  if (fit.scaleIfHeightMoreTargetHeight && origin.height > h) return byOwn(heightRatio);
  if (fit.scaleIfWidthMoreTargetWidth && origin.width > w) return byOwn(widthRatio);
  return byOwn(1);
}
