import { nativeBridge } from '../bridge';
import { AuthPayload } from './AuthPayload';
import { AuthProvider } from './AuthProvider';

/** Whoever holds the phone. */
export class DeviceAuthProvider extends AuthProvider {
  static override readonly PROVIDER_TYPE: string = 'device';

  override async signIn(): Promise<AuthPayload> {
    const { id } = await nativeBridge.Device.getDeviceId();
    // All players without one would share an account.
    if (!id) throw new Error('This phone has no id');
    return new AuthPayload({ type: this.getType(), userId: id });
  }
}
