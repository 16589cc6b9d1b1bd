import { System } from './System';

/** A rule of the board. It reads the states of the pass and writes new ones. */
export class PipelineProcessSystem extends System {
  /** Once, before the first pass of a run. */
  preProcess(): void {}

  /** Once in every pass. True asks for another pass, so answer it only for something of this pass. */
  process(): boolean {
    return false;
  }

  /** Once, after the last pass; `changed` when any pass of the run was. */
  postProcess(_changed: boolean): void {}
}
