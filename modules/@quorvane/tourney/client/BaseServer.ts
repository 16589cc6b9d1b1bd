export type Query = Readonly<Record<string, string>>;

/** How requests reach the championship service. By itself it reaches nobody. */
export class BaseServer {
  async get(_path: string, _query: Query = {}): Promise<unknown> {
    return undefined;
  }

  async post(_path: string, _query: Query = {}, _body: object = {}): Promise<unknown> {
    return undefined;
  }
}
