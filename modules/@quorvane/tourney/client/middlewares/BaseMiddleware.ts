import type { BaseServer } from '../BaseServer';

/** The base of classes that group the requests on one subject. */
export class BaseMiddleware {
  constructor(protected readonly server: BaseServer) {}
}
