import { EventEmitter } from '@quorvane/corebits';
import { type Button, component, NodeEvent, reportError } from '@quorvane/stage';
import { VisibleComponent } from '../../components/interface/VisibleComponent';

type Handler = () => void;

/** Asks the player to agree to something. */
@component('ConfirmationComponent', { menu: 'Ruzid/Confirmation/ConfirmationComponent' })
export class ConfirmationComponent extends VisibleComponent {
  static readonly EVENT_ACCEPT = 'accept';
  static readonly EVENT_CLOSE = 'close';

  _closeButton: Button | null = null;
  _acceptButton: Button | null = null;
  readonly #events = new EventEmitter();

  override start(): void {
    super.start();
    this._closeButton?.node.on(NodeEvent.TOUCH_END, this.processClose, this);
    this._acceptButton?.node.on(NodeEvent.TOUCH_END, this.#accept, this);
  }

  processAccept(): void {
    this.#events.emit(ConfirmationComponent.EVENT_ACCEPT).catch(reportError);
  }
  processClose(): void {
    this.#events.emit(ConfirmationComponent.EVENT_CLOSE).catch(reportError);
  }

  subscribeOnAccept(handler: Handler, owner?: object): void {
    this.#events.on(ConfirmationComponent.EVENT_ACCEPT, handler, owner);
  }
  unsubscribeOnAccept(handler: Handler, owner?: object): void {
    this.#events.remove(ConfirmationComponent.EVENT_ACCEPT, handler, owner);
  }
  subscribeOnDecline(handler: Handler, owner?: object): void {
    this.#events.on(ConfirmationComponent.EVENT_CLOSE, handler, owner);
  }
  unsubscribeOnDecline(handler: Handler, owner?: object): void {
    this.#events.remove(ConfirmationComponent.EVENT_CLOSE, handler, owner);
  }

  /** A disabled button still receives touches, but they don't count as consent. */
  #accept(): void {
    if (this._acceptButton?.enabled && this._acceptButton.interactable) this.processAccept();
  }
}
