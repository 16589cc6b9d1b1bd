/** What the phone and outside services do for the game. */
export interface Sdks {
  platform: {
    /** Whether the game is to show its own progress. */
    hasLoadingProgress(): boolean;
    setLoadingProgress(progress: number): void;
    /** Ends the platform's own loading screen. */
    completeLoading(): Promise<void>;
  };
  analytics: {
    /** Nobody waits for it. */
    event(name: string, data?: object, extraData?: object): unknown;
  };
  social: {
    init(): Promise<void>;
    afterUserLoad(): Promise<void>;
  };
  remoteConfig: {
    afterUserLoad(isNewUserData: boolean): Promise<void>;
  };
  push: {
    afterUserLoad(): Promise<void>;
  };
}
