import type { AddressInfo } from 'node:net';
import { join } from 'node:path';
import compress from '@fastify/compress';
import cors from '@fastify/cors';
import fastify, { type FastifyError, type FastifyInstance } from 'fastify';
import { BackendErrorCodes, BackendErrorMessages } from '#scripts/backend/BackendConstants';
import { Championship } from './Championship';
import { Database } from './Database';
import { Friends } from './Friends';
import { friendRoutes } from './friendRoutes';
import { Payments } from './Payments';
import { Players } from './Players';
import { Refusal, refuse } from './Refusal';
import { championshipRoutes, olderRoutes, type Services, userRoutes } from './routes';
import { readSecret, SignIns } from './SignIns';
import { Support } from './Support';
import { servePage } from './servePage';

export interface BackendOptions {
  /** 0 takes a free one. */
  port?: number;
  /** Only this machine can reach it unless told otherwise. */
  host?: string;
  /** Where the built-in database keeps the records. It belongs to no repository. */
  folder: string;
  /** Of a PostgreSQL server, which any number of backends may share. */
  databaseUrl?: string;
  /** Signs the players' tokens; all backends of one database need the same. */
  secret?: string;
  /** Folder of the built game, to be served from the same address. */
  page?: string;
}

export interface RunningBackend {
  address: string;
  /** For the game's setting `backendUrl`. */
  url: string;
  database: Database;
  close(): Promise<void>;
}

/** Several times what a player has at the end of the game. */
const MAX_BODY = 1024 * 1024;

const { INVALID_REQUEST_USER_DATA_ERROR_CODE, INVALID_USER_AUTH_TYPE_ERROR_CODE, UNKNOWN_ERROR_CODE } =
  BackendErrorCodes;

/** Players' records, time, products, payments and messages. It keeps nothing outside its database. */
export async function startBackend(options: BackendOptions): Promise<RunningBackend> {
  const { port = 0, host = '127.0.0.1', folder, databaseUrl, secret, page } = options;
  if (databaseUrl && !secret) throw new Error('DATABASE_URL needs BACKEND_SECRET: 32 characters or more');
  const database = new Database({ url: databaseUrl, folder: join(folder, 'database') });
  const services: Services = {
    signIns: new SignIns(readSecret(folder, secret)),
    players: new Players(database),
    payments: new Payments(database),
    support: new Support(database),
    championship: new Championship(database),
  };
  const app = fastify({
    bodyLimit: MAX_BODY,
    forceCloseConnections: true,
    // What a game sends is taken as it is, or not at all.
    ajv: { customOptions: { coerceTypes: false, removeAdditional: false, allowUnionTypes: true } },
  });
  app.addHook('onClose', () => database.close());
  await app.register(compress);
  if (page) await servePage(app, page);
  await app.register(
    async (api) => {
      await prepareApi(api);
      const friends = new Friends(database);
      await api.register(async (scope) => friendRoutes(scope, services, friends), { prefix: '/v1' });
      await api.register(async (scope) => userRoutes(scope, services), { prefix: '/v2/users' });
      await api.register(async (scope) => olderRoutes(scope, services), { prefix: '/v1' });
      await api.register(async (scope) => championshipRoutes(scope, services), { prefix: '/championship' });
    },
    { prefix: '/api' },
  );
  await app.listen({ port, host });
  // It takes seconds at the first start; requests wait for it, pages don't.
  database.open().catch((error: unknown) => console.error('Backend: no database:', error));
  const address = `http://127.0.0.1:${(app.server.address() as AddressInfo).port}`;
  return { address, url: `${address}/api/v1/`, database, close: () => app.close() };
}

async function prepareApi(api: FastifyInstance): Promise<void> {
  // Pages of the development server have another port; those of other hosts get no answer to read.
  await api.register(cors, { origin: /^https?:\/\/(localhost|127\.0\.0\.1)(:\d+)?$/, maxAge: 600 });

  const parse = api.getDefaultJsonParser('error', 'error');
  api.addContentTypeParser('application/json', { parseAs: 'string' }, (request, body, done) => {
    // The game names the type of an empty body, too.
    if (body) parse(request, body as string, done);
    else done(null);
  });

  api.setNotFoundHandler(() => refuse(UNKNOWN_ERROR_CODE, 404));
  api.setErrorHandler<FastifyError>((error, request, reply) => {
    const { code, message, status } = refusalFrom(error);
    if (status >= 500) console.error('Backend:', request.method, request.url, error);
    return reply.status(status).send({ success: false, code, message, timestamp: Date.now() });
  });
}

function refusalFrom(error: FastifyError): Refusal {
  if (error instanceof Refusal) return error;
  const { statusCode: status = 500, validation } = error;
  const isAccount = validation?.some(({ instancePath, params }) =>
    /\/(type|userId)$/.test(`${instancePath}/${params['missingProperty'] ?? ''}`.replace(/\/$/, '')),
  );
  const wrong = isAccount ? INVALID_USER_AUTH_TYPE_ERROR_CODE : INVALID_REQUEST_USER_DATA_ERROR_CODE;
  const code = status < 500 ? wrong : UNKNOWN_ERROR_CODE;
  return new Refusal(code, BackendErrorMessages[code]!, status);
}
