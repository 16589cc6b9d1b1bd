import { type Input, InputHandler, type InputType } from '@quorvane/tesselix/engine';

/** Accepts an input that only runs the rules, for tutorials and dice boards that go on without a touch. */
export class MockInputHandler extends InputHandler {
  static readonly INPUT_TYPE: InputType = 'MockInputHandler';

  override handle({ type }: Input): boolean {
    return type === MockInputHandler.INPUT_TYPE;
  }
}
