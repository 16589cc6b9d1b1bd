import type { State } from '../../engine';

/** Shows what one kind of state tells. */
export class Renderer {
  render(_state: State): void {
    throw new Error('Method not implemented');
  }
}
