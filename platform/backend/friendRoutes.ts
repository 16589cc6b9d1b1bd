import type { FastifyInstance } from 'fastify';
import * as bodies from './bodies';
import type { Friends } from './Friends';
import { answer, type IdParams } from './routes';

/** A list of ids or message types. */
const names = { type: 'array', items: bodies.name(100), maxItems: 100 };
const payload = (properties: Record<string, object>) => bodies.object({ payload: bodies.object(properties) });
const limits = payload({ types: names, users: names });
const messages = payload({ type: bodies.name(100), users: names });
/** Networks list thousands of friends. */
const ids = { ...names, maxItems: 5000 };
const chart = bodies.object({
  payload: { type: 'object', required: ['ids'], properties: { platformKey: bodies.name(50), ids } },
});

interface PlayerRequest<Payload = unknown> {
  Params: IdParams;
  Body: { payload: Payload };
}

/** Routes for a player's messages and for the ranking among his friends. */
export function friendRoutes(app: FastifyInstance, friends: Friends): void {
  app.get<{ Params: IdParams }>('/users/:id/messages', async ({ params }) =>
    answer(await friends.getMessages(params.id)),
  );
  app.post<PlayerRequest<{ types: string[]; users: string[] }>>(
    '/users/:id/messages/limits',
    { schema: { body: limits } },
    async ({ params, body: { payload } }) =>
      answer(await friends.getLimits(params.id, payload.types, payload.users)),
  );
  for (const deed of ['send', 'read'] as const) {
    app.post<PlayerRequest<{ type: string; users: string[] }>>(
      `/users/:id/messages/${deed}`,
      { schema: { body: messages } },
      async ({ params, body: { payload } }) => {
        await friends[deed](params.id, payload.type, payload.users);
        return answer(null);
      },
    );
  }
  app.post<PlayerRequest<{ platformKey?: string; ids: string[] }>>(
    '/users/:id/chart/friends',
    { schema: { body: chart } },
    async ({ params, body: { payload } }) =>
      answer(await friends.getChart(params.id, payload.ids, payload.platformKey)),
  );
}
