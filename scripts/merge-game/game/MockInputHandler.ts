import { type Input, InputHandler, type InputType } from '@quorvane/tesselix/engine';

/** Lets a tutorial wake the rules without touching anything. */
export class MockInputHandler extends InputHandler {
  static readonly INPUT_TYPE: InputType = 'MockInputHandler';

  override handle({ type }: Input): boolean {
    return type === MockInputHandler.INPUT_TYPE;
  }
}
