import { URLSearchParams } from '@quorvane/corebits';

/** Takes the parameters of the page's address for those of an advertisement. */
export class DebugUrlUtmProvider {
  async getUtm(): Promise<Record<string, string>> {
    const query = typeof location === 'undefined' ? '' : location.search;
    const params = new URLSearchParams(query);
    return Object.fromEntries([...params.keys()].map((name) => [name, params.get(name) ?? '']));
  }
}
