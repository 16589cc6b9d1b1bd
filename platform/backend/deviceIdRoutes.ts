import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';
import { BackendErrorCodes } from '#scripts/backend/BackendConstants';
import * as bodies from './bodies';
import { refuse } from './Refusal';
import { answer } from './routes';

const NAME = 'deviceId';
/** Seconds. */
const YEAR = 365 * 24 * 60 * 60;
const FORBIDDEN = 403;

/** The id is written into the cookie as it is. */
const id = { type: 'string', pattern: '^[\\w-]{1,100}$' };

function setCookie(request: FastifyRequest, reply: FastifyReply, value: string, seconds: number): void {
  const secure = request.protocol === 'https' ? '; Secure' : '';
  const cookie = `${NAME}=${value}; Max-Age=${seconds}; HttpOnly; SameSite=Strict${secure}`;
  // The first belongs to the API, which gets it before others of this name, such as those of a whole domain. The second
  // belongs to the page, whose cookies Safari copies to the icon on the home screen.
  reply.header('Set-Cookie', [cookie, `${cookie}; Path=/`]);
}

/** Routes that keep the device id in a cookie: some browsers delete after a week what a page has stored. */
export function deviceIdRoutes(app: FastifyInstance): void {
  app.addHook('onRequest', async ({ headers }) => {
    // Other sites must not learn the id: it is all that is needed to play as this player.
    const isOwnPage = headers['sec-fetch-site'] === 'same-origin';
    if (!isOwnPage) refuse(BackendErrorCodes.USER_AUTH_NOT_FOUND_ERROR_CODE, FORBIDDEN);
  });

  app.get('/device-id', async ({ headers }) => {
    const [, stored = null] = new RegExp(`(?:^|; )${NAME}=([\\w-]+)`).exec(headers.cookie ?? '') ?? [];
    return answer(stored);
  });

  app.put<{ Body: { id: string } }>(
    '/device-id',
    { schema: { body: bodies.object({ id }) } },
    async (request, reply) => {
      setCookie(request, reply, request.body.id, YEAR);
      return answer(null);
    },
  );

  app.delete('/device-id', async (request, reply) => {
    setCookie(request, reply, '', 0);
    return answer(null);
  });
}
