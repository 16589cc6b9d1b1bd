import { type Input, InputHandler, type InputType } from '@quorvane/tesselix/engine';

/** Lets a tutorial run the rules without a touch. */
export class MockInputHandler extends InputHandler {
  static readonly INPUT_TYPE: InputType = 'MockInputHandler';

  override handle({ type }: Input): boolean {
    return type === MockInputHandler.INPUT_TYPE;
  }
}
