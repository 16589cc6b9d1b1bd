import { LoadingState } from '../LoadingState';

export const INTERFACE_RESOURCES = 'prefabs/interface/resources';

/** Loads the small parts of the interface that show resources. */
export class InterfaceState extends LoadingState {
  static readonly PROGRESS_KEY = 'gameLoaderInterfaceStateProgress';

  protected override _load(): Promise<void> {
    return this._request(InterfaceState.PROGRESS_KEY, {
      options: { bundle: 'resources', path: INTERFACE_RESOURCES, isDir: true },
    });
  }
}
