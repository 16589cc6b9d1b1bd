/** The player's saved record. */
export interface UserStorage {
  /** Whether the record has been loaded. */
  readonly inited: boolean;
  getId(): string | number | null;
  load(): Promise<{ newUser: boolean; backendAvail: boolean; isNewUserData: boolean }>;
  checkMigration(): void | Promise<void>;
  /** Refills energy and checks the level. */
  checkResourcesDepends(save?: boolean): void;
  setupLanguage(): Promise<void>;
  save(): void;
  getParam<T = unknown>(name: string): T | undefined;
  setParam(name: string, value: unknown, save?: boolean): void;
  getTutorial(): number | null | undefined;
  setTutorial(step: number, save?: boolean): void;
}
