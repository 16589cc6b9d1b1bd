import type { FastifyInstance, FastifyRequest } from 'fastify';
import * as bodies from './bodies';
import type { Friends } from './Friends';
import { answer, type ById, type Services, signedIn } from './routes';

/** Ids and types of messages. */
const names = { type: 'array', items: bodies.name(100), maxItems: 100 };
const payload = (properties: Record<string, object>) => bodies.object({ payload: bodies.object(properties) });
const limits = payload({ types: names, users: names });
const messages = payload({ type: bodies.name(100), users: names });
const chart = payload({ ids: names });

interface OfPlayer<Payload = unknown> {
  Params: ById;
  Body: { payload: Payload };
}

/** What the older client asks of a player's friends. */
export function friendRoutes(
  app: FastifyInstance,
  services: Pick<Services, 'signIns' | 'players' | 'traffic'>,
  friends: Friends,
): void {
  const ownId = async (request: FastifyRequest<{ Params: ById }>): Promise<string> => {
    await services.players.checkOwner(await signedIn(services, request), request.params.id);
    return request.params.id;
  };

  app.get<{ Params: ById }>('/users/:id/messages', async (request) =>
    answer(await friends.getMessages(await ownId(request))),
  );
  app.post<OfPlayer<{ types: string[]; users: string[] }>>(
    '/users/:id/messages/limits',
    { schema: { body: limits } },
    async (request) => {
      const { types, users } = request.body.payload;
      return answer(await friends.getLimits(await ownId(request), types, users));
    },
  );
  for (const deed of ['send', 'read'] as const) {
    app.post<OfPlayer<{ type: string; users: string[] }>>(
      `/users/:id/messages/${deed}`,
      { schema: { body: messages } },
      async (request) => {
        const { type, users } = request.body.payload;
        await friends[deed](await ownId(request), type, users);
        return answer(null);
      },
    );
  }
  app.post<OfPlayer<{ ids: string[] }>>(
    '/users/:id/chart/friends',
    { schema: { body: chart } },
    async (request) => {
      return answer(await friends.getChart(await ownId(request), request.body.payload.ids));
    },
  );
}
