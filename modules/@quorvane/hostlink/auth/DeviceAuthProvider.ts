import { nativeBridge } from '../bridge';
import { AuthPayload } from './AuthPayload';
import { AuthProvider } from './AuthProvider';

/** Whoever holds the phone. */
export class DeviceAuthProvider extends AuthProvider {
  static override readonly PROVIDER_TYPE: string = 'device';

  override async signIn(): Promise<AuthPayload> {
    const { id } = await nativeBridge.Device.getDeviceId();
    return new AuthPayload({ type: this.getType(), userId: id });
  }
}
