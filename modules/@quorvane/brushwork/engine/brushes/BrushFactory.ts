import type { Painter } from '../Painter';
import { ownEntry, type Register } from '../utils/ownEntry';
import { Vector2D } from '../utils/Vector2D';
import type { AbstractBrush } from './AbstractBrush';

export interface BrushRecord {
  type: string;
  /** The brush's pixel that is placed on the target. */
  anchor?: { x: number; y: number };
  /** Options specific to the type of brush. */
  [option: string]: unknown;
}

/**
 * "pixel" covers only the tool's target. "world" covers a rectangle that begins at the target and is as large
 * as the whole picture, so a tool that is to reach everything must be used without a target.
 */
export type BrushConfig = 'world' | 'pixel' | BrushRecord;

type BrushClass = new (options: never) => AbstractBrush;

export class BrushFactory {
  constructor(private readonly classes: Register<BrushClass>) {}

  create(painter: Painter, config: BrushConfig | Partial<BrushRecord> = {}): AbstractBrush {
    const { type = '', anchor, ...options } = recordOf(painter, config);
    const Brush = ownEntry(this.classes, type);
    if (!Brush) throw new Error(`Unknown brush type: ${type}`);
    if (anchor) options['anchor'] = new Vector2D(anchor.x, anchor.y);
    return new Brush(options as never);
  }
}

function recordOf(painter: Painter, config: BrushConfig | Partial<BrushRecord>): Partial<BrushRecord> {
  if (config === 'pixel') return { type: 'rectangle', width: 1, height: 1 };
  if (config !== 'world') return config;
  const { width = 0, height = 0 } = painter.worldRectangle ?? {};
  return { type: 'rectangle', width, height };
}
