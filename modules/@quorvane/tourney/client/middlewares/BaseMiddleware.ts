import type { BaseServer } from '../BaseServer';

/** Requests of one subject. */
export class BaseMiddleware {
  constructor(protected readonly server: BaseServer) {}
}
