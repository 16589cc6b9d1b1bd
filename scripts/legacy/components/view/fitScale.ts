import { type Size, type Vec2, vec2 } from '@quorvane/stage';

/** Ways to scale a node. If several are set, the order in `fitScale` decides. */
export interface Fit {
  /** Covers the whole reference. */
  scaleByFitSize: boolean;
  /** If this and `scaleByHeight` are set, the whole node fits inside the reference. */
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
  size: Size;
  origin: OriginalSize;
  /** The reference's own scale, where it has one. */
  referenceScale: number | null;
  pixelRatio: number;
}

export function fitScale(fit: Fit, { size, origin, referenceScale, pixelRatio }: FitContext): Vec2 {
  const { width: w, height: h } = size;
  const across = origin.width ? w / origin.width : 0;
  const along = origin.height ? h / origin.height : 0;
  const byOwn = (factor: number): Vec2 => vec2(origin.scaleX * factor, origin.scaleY * factor);
  // Keeps only the sign of the node's own scale, so that a mirrored node stays mirrored.
  const mirrored = (scale: number): Vec2 => vec2(scale * origin.signX, scale * origin.signY);
  const hasSize = across > 0 && along > 0;

  if (fit.scaleByDevicePixelRatio) return mirrored(pixelRatio);
  if (fit.scaleByFitSize && hasSize) return mirrored(Math.max(across, along));
  if (fit.scaleByMinSize || fit.scaleByMaxSize) {
    const isTall = h > w;
    if (fit.scaleByMinSize && along && h < w) return mirrored(along);
    if (fit.scaleByMinSize && across && isTall) return mirrored(across);
    if (fit.scaleByMaxSize && along && isTall) return mirrored(along);
    if (fit.scaleByMaxSize && across && w > h) return mirrored(across);
    return byOwn(1);
  }
  if (fit.steadyScale && referenceScale !== null) return byOwn(1 / referenceScale);
  if (fit.scaleByWidth && fit.scaleByHeight && hasSize) return byOwn(Math.min(across, along));
  if (fit.scaleByWidth && !fit.scaleByHeight && across) return byOwn(across);
  if (fit.scaleByHeight && !fit.scaleByWidth && along) return byOwn(along);
  if (fit.scaleIfWidthMoreHeight && h && w > h) return mirrored(w / h);
  if (fit.scaleIfHeightMoreWidth && w && h > w) return mirrored(h / w);
  if (fit.scaleIfHeightMoreTargetHeight && origin.height > h) return byOwn(along);
  if (fit.scaleIfWidthMoreTargetWidth && origin.width > w) return byOwn(across);
  return byOwn(1);
}
