import type { SocialAdapter } from './SocialAdapter';

/** The social networks of a build, one of which may be in use. */
export class SocialService {
  private readonly adapters: readonly SocialAdapter[];
  private currentType = '';

  constructor(adapters: readonly SocialAdapter[] = []) {
    this.adapters = adapters;
  }

  getAdapters(): readonly SocialAdapter[] {
    return this.adapters;
  }

  getAdapter(type: string): SocialAdapter | undefined {
    return this.adapters.find((adapter) => adapter.getType() === type);
  }

  getCurrentAdapter(): SocialAdapter | undefined {
    return this.getAdapter(this.currentType);
  }

  setCurrentAdapter(type: string): void {
    this.currentType = type;
  }

  resetCurrentAdapter(): void {
    this.currentType = '';
  }
}
