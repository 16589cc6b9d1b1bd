export type Query = Readonly<Record<string, string>>;

/** Sends requests to the championship service. The base class sends nothing. */
export class BaseServer {
  async get(_path: string, _query: Query = {}): Promise<unknown> {
    return undefined;
  }

  async post(_path: string, _query: Query = {}, _body: object = {}): Promise<unknown> {
    return undefined;
  }
}
