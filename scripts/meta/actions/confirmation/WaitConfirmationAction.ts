import type { Component } from '@quorvane/stage';
import { reportError } from '@quorvane/stage';
import { ConfirmationUtil } from '#scripts/confirmation/ConfirmationUtil';
import { ConfirmationAction, type ConfirmationActionOptions } from './ConfirmationAction';

type Handler = () => void;

/** A panel, window or button of the scene that asks the player to agree. */
export interface Question extends Component {
  show(): Promise<unknown>;
  hide(): Promise<unknown>;
  subscribeOnAccept(handler: Handler, owner: object): void;
  subscribeOnDecline(handler: Handler, owner: object): void;
  unsubscribeOnAccept(handler: Handler, owner: object): void;
  unsubscribeOnDecline(handler: Handler, owner: object): void;
}

export interface WaitConfirmationActionOptions extends ConfirmationActionOptions {
  componentResolver: { resolve(): Question };
}

type Answer = 'accept' | 'decline' | null;

/** Asks the player to agree, and takes the first answer. */
export class WaitConfirmationAction extends ConfirmationAction<WaitConfirmationActionOptions> {
  static readonly CALLER_ACCEPT = 'accept';
  static readonly CALLER_DECLINE = 'decline';

  override async run(): Promise<void> {
    const question = this.options.componentResolver.resolve();
    const answer = await this.listen(question);
    if (!answer) return;
    await question.hide();
    const isAccepted = answer === WaitConfirmationAction.CALLER_ACCEPT;
    if (isAccepted && this._confirmTargetKey) ConfirmationUtil.fixateConfirm(this._confirmTargetKey);
    await this.caller?.run(answer);
  }

  /** Resolves to null when the scene is destroyed before an answer. */
  private listen(question: Question): Promise<Answer> {
    return new Promise((resolve) => {
      const answer = (value: Answer) => (): void => {
        unsubscribe();
        question.unsubscribeOnAccept(accept, this);
        question.unsubscribeOnDecline(decline, this);
        resolve(value);
      };
      const accept = answer(WaitConfirmationAction.CALLER_ACCEPT);
      const decline = answer(WaitConfirmationAction.CALLER_DECLINE);
      const unsubscribe = question.node.whenDestroyed(() => resolve(null));
      question.subscribeOnAccept(accept, this);
      question.subscribeOnDecline(decline, this);
      question.show().catch(reportError);
    });
  }
}
