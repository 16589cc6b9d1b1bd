import type { SavedData } from '#scripts/legacy/components/saved-data/SavedData';
import { isSame } from '../utils/values';
import { BaseUserAdapter } from './BaseUserAdapter';
import type { UserData } from './UserData';
import type { UserManager } from './UserManager';

export interface UserLoadResult {
  isNew: boolean;
  isNewUserData: boolean;
  data: SavedData;
  backendAvail: boolean;
}

export interface UserSaveResult {
  /** Another copy of the game saves this player's record too. */
  conflict: boolean;
  data: SavedData;
}

export interface UserAdapterOptions {
  userManager: UserManager;
  /** Milliseconds until a refused save is tried again. */
  savingTimeoutDelay?: number;
}

/** Brings the game's live record to the user manager, again and again until it is taken. */
export class UserAdapter extends BaseUserAdapter {
  private readonly userManager: UserManager;
  private readonly delay: number;
  private isResetting = false;
  private timer?: ReturnType<typeof setTimeout>;

  constructor({ userManager, savingTimeoutDelay }: UserAdapterOptions) {
    super();
    this.userManager = userManager;
    this.delay = savingTimeoutDelay || 200;
  }

  async load(copy = false): Promise<UserLoadResult> {
    const { isNewUser, isNewUserData, userData, backendAvail } = await this.userManager.sync();
    const data = { ...(copy ? this.copy(userData.data) : userData.data), id: userData.id };
    return { isNew: isNewUser, isNewUserData, data, backendAvail };
  }

  /** Never fails. A refused save is repeated with what `data` holds by then. */
  async save(data: SavedData): Promise<UserSaveResult> {
    const user = this.currentUser();
    const conflict = this.userManager.saveConflict;
    if (this.saving || this.isResetting || !this.userManager.canSave) this.saveLater(data);
    else if (isRecordOf(user, data)) await this.handOver(data, user);
    return { conflict, data: user.data };
  }

  /** Saves wait meanwhile: the game's record is still the old one. */
  async reset(): Promise<UserSaveResult> {
    const user = this.currentUser();
    const conflict = this.userManager.saveConflict;
    this.isResetting = true;
    try {
      await this.userManager.reset(user);
    } finally {
      this.isResetting = false;
    }
    // A copy: changes are found by comparing the game's record with the stored one.
    return { conflict, data: { ...this.copy(user.data), id: user.id } };
  }

  async delete(): Promise<void> {
    await this.userManager.delete(this.currentUser());
  }

  private currentUser(): UserData {
    const user = this.userManager.getCurrentUser();
    if (!user) throw new Error('There is no user yet');
    return user;
  }

  private async handOver(data: SavedData, user: UserData): Promise<void> {
    this.saving = true;
    try {
      fill(user, data);
      const accounts = user.get('auth', true);
      const isSaved = await this.userManager.save(user);
      takeBack(user, data, accounts);
      if (!isSaved) this.saveLater(data);
      else if (this.userManager.backendLag === 'busy') this.followUp(data);
    } catch (error) {
      console.error('user save error:', error);
    } finally {
      this.saving = false;
    }
  }

  /** One save for all that were refused, after the last of them. */
  private saveLater(data: SavedData): void {
    clearTimeout(this.timer);
    this.timer = undefined;
    if (this.userManager.isClosed(this.currentUser())) return;
    this.timer = setTimeout(() => {
      this.timer = undefined;
      void this.save(data);
    }, this.delay);
  }

  /** The backend was still busy with an earlier save. The last changes before a pause of play go out with this. */
  private followUp(data: SavedData): void {
    if (this.timer !== undefined) return;
    this.timer = setTimeout(() => {
      this.timer = undefined;
      const lag = this.userManager.backendLag;
      if (lag === 'busy') this.followUp(data);
      else if (lag === 'free') void this.save(data);
    }, this.delay);
  }
}

/** After a change of accounts the game plays on with the former record until it starts anew. */
function isRecordOf(user: UserData, { id, createdAt }: SavedData): boolean {
  return id === user.id || (createdAt ? createdAt === user.getCreatedAt() : !id);
}

function fill(user: UserData, data: SavedData): void {
  // Only the backend knows of merges.
  const { mergedIds: _, ...values } = data;
  // The counter never goes back: the backend would take the save for another copy of the game.
  if (values._updateCount) values._updateCount = Math.max(values._updateCount, user.getUpdateCount() ?? 0);
  user.setData(values, true);
}

/** What the save has settled. Without it the next one would put the old values back. */
function takeBack(user: UserData, data: SavedData, accounts: SavedData['auth']): void {
  const count = user.getUpdateCount() ?? 0;
  if (data._updateCount !== undefined && count > data._updateCount) data._updateCount = count;
  if (user.id) data.id = user.id;
  // Unless the player has asked for another change meanwhile.
  if (isSame(data.auth, accounts)) data.auth = user.get('auth', true);
}
