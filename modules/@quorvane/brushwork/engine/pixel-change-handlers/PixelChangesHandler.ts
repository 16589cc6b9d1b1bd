import type { ChangedPixel } from '../ChangedPixel';
import type { Painter } from '../Painter';
import type { ToolInUse } from '../ToolInUse';

/** The base of classes that do something for each pixel that a tool changes. */
export class PixelChangesHandler {
  constructor(protected readonly painter: Painter) {}

  handleChanges(_tool: ToolInUse, _change: ChangedPixel): void {
    throw new Error('Not implemented');
  }
}
