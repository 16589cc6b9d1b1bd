import { BackendErrorCodes } from '#scripts/backend/BackendConstants';
import { type BackendResponse, backendFailure } from '#scripts/backend/BackendResponse';
import { secretId } from '#scripts/legacy/components/services/ids';
import type { UserLocalStorage } from './UserLocalStorage';

/** Answers for the backend where there is none. The device has the only record, which counts as saved. */
export class DeviceOnlyRequester {
  constructor(private readonly device: Pick<UserLocalStorage, 'load'>) {}

  async post<T>(route: string, body: string): Promise<BackendResponse<T>> {
    const payload = await this.answer(route, body);
    return payload
      ? { success: true, payload: payload as T }
      : backendFailure(BackendErrorCodes.NOT_RESPONSE_ERROR_CODE);
  }

  async put<T>(): Promise<BackendResponse<T>> {
    return { success: true, payload: {} as T };
  }

  private async answer(route: string, body: string): Promise<unknown> {
    if (route === 'users/load') {
      const records = await this.device.load();
      // A record without an id hasn't been created yet.
      return [...records.values()].filter(({ _id }) => _id);
    }
    if (route === 'users/create') {
      const { userData } = JSON.parse(body) as { userData: object };
      return { ...userData, _id: secretId() };
    }
    // There is no other record to merge with.
    return route === 'users/merge' ? null : {};
  }
}
