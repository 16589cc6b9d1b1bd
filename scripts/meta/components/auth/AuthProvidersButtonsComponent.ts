import type { AuthService } from '@quorvane/hostlink';
import { component } from '@quorvane/stage';
import { VisibleComponent } from '../interface/VisibleComponent';
import type { AuthProviderButtonComponent, AuthProviders } from './AuthProviderButtonComponent';

/** The buttons for signing in, of which the player taps one. */
@component('AuthProvidersButtonsComponent', { menu: 'Ruzid/Auth/AuthProvidersButtonsComponent' })
export class AuthProvidersButtonsComponent extends VisibleComponent {
  _buttons: (AuthProviderButtonComponent | null)[] = [];

  get providersButtons(): AuthProviderButtonComponent[] {
    return this._buttons.filter((button) => button !== null);
  }

  init(authService: AuthProviders): void {
    for (const button of this.providersButtons) button.init(authService);
  }

  /**
   * Resolves to the type of the provider that the player has tapped. Fails when the buttons are destroyed
   * before that.
   */
  waitSelectProvider(authService: Pick<AuthService, 'getAvailableProviders'>): Promise<string> {
    return new Promise((resolve, reject) => {
      const unsubscribe = this.node.whenDestroyed(() =>
        reject(new Error('The sign-in buttons were closed before a choice')),
      );
      const taps = this.providersButtons.map((button) => {
        const tap = (): void => {
          if (!button.isCurrentProviderAvailable(authService)) return;
          unsubscribe();
          for (const [other, handler] of taps) other.unsubscribeTap(handler);
          resolve(button.providerType);
        };
        button.subscribeTap(tap);
        return [button, tap] as const;
      });
    });
  }
}
