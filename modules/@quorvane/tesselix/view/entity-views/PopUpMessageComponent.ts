import { Component } from '@quorvane/stage';

/** Shows short messages about the board. */
export abstract class PopUpMessageComponent extends Component {
  /** `message` is the key of a text, `type` says where it is shown. Nobody waits for the end. */
  abstract show(message: string, type: string, data?: unknown): unknown;
}
