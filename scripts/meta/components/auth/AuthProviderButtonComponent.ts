import { AuthService } from '@quorvane/hostlink';
import { Button, type Color, color, component, type Node, NodeEvent } from '@quorvane/stage';
import { VisibleComponent } from '../interface/VisibleComponent';

/** The service that starts the sign-in providers, and tells how that goes. */
export type AuthProviders = Pick<AuthService, 'getAvailableProviders' | 'hasFailed' | 'on' | 'remove'>;

/** One way to sign in. It can be tapped as soon as its provider has started. */
@component('AuthProviderButtonComponent', { menu: 'Ruzid/Auth/AuthProviderButtonComponent' })
export class AuthProviderButtonComponent extends VisibleComponent {
  _providerType = '';
  _disabledColor: Readonly<Color> = color('#b4b4b4');
  /** Turns while the provider starts. */
  _spinnerNode: Node | null = null;
  /** The button is as wide as this. */
  _contentNode: Node | null = null;
  #service: AuthProviders | null = null;
  #color: Readonly<Color> | null = null;

  override onLoad(): void {
    super.onLoad();
    this._contentNode?.on(NodeEvent.SIZE_CHANGED, this.#fit, this);
    this.#fit();
  }

  override onDestroy(): void {
    for (const [event, answer] of this.#answers) this.#service?.remove(event, answer, this);
  }

  get providerType(): string {
    return this._providerType;
  }

  /** Only the first call counts. */
  init(authService: AuthProviders): void {
    if (this.#service) return;
    this.#service = authService;
    const isReady = this.isCurrentProviderAvailable(authService);
    this.#toggle(isReady);
    // Otherwise the visible spinner turns until the provider starts or fails.
    if (isReady || authService.hasFailed(this._providerType)) this.#spin(false);
    for (const [event, answer] of this.#answers) authService.on(event, answer, this);
  }

  isCurrentProviderAvailable(authService: Pick<AuthService, 'getAvailableProviders'>): boolean {
    return authService.getAvailableProviders().includes(this._providerType);
  }

  subscribeTap(handler: () => void): void {
    this.node.on(NodeEvent.TOUCH_END, handler, this);
  }
  unsubscribeTap(handler: () => void): void {
    this.node.off(NodeEvent.TOUCH_END, handler, this);
  }

  readonly #answers: readonly [event: string, answer: (type: string) => void][] = [
    [AuthService.EVENT_INIT_PROVIDER_BEGIN, (type) => this.#isMine(type) && this.#begin()],
    [AuthService.EVENT_INIT_PROVIDER_SUCCESS, (type) => this.#isMine(type) && this.#toggle(true)],
    [AuthService.EVENT_INIT_PROVIDER_FAIL, (type) => this.#isMine(type) && this.#toggle(false)],
    [AuthService.EVENT_INIT_PROVIDER_END, (type) => this.#isMine(type) && this.#spin(false)],
  ];

  #isMine(type: string): boolean {
    return type === this._providerType;
  }

  #begin(): void {
    this.#toggle(false);
    this.#spin(true);
  }

  #toggle(isOn: boolean): void {
    this.#color ??= this.node.color;
    this.node.color = isOn ? this.#color : this._disabledColor;
    const button = this.getComponent(Button);
    if (button) button.enabled = isOn;
  }

  #spin(isOn: boolean): void {
    if (this._spinnerNode) this._spinnerNode.active = isOn;
  }

  #fit(): void {
    if (this._contentNode) this.node.width = this._contentNode.width;
  }
}
