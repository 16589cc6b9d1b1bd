import { URLSearchParams } from '@quorvane/corebits';

/** Treats the parameters of the page's address as those of an advertisement. Not used yet. */
export class DebugUrlUtmProvider {
  async getUtm(): Promise<Record<string, string>> {
    const query = typeof location === 'undefined' ? '' : location.search;
    const params = new URLSearchParams(query);
    return Object.fromEntries([...params.keys()].map((name) => [name, params.get(name) ?? '']));
  }
}
