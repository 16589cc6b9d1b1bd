import type { AddressInfo } from 'node:net';
import { join } from 'node:path';
import { promisify } from 'node:util';
import compress from '@fastify/compress';
import cors from '@fastify/cors';
import fastify, { type FastifyError, type FastifyInstance, type FastifyRequest } from 'fastify';
import { BackendErrorCodes, BackendErrorMessages } from '#scripts/backend/BackendConstants';
import { Championship } from './Championship';
import { Database } from './Database';
import { deviceIdRoutes } from './deviceIdRoutes';
import { Friends } from './Friends';
import { friendRoutes } from './friendRoutes';
import { isIntricate } from './json';
import { Payments } from './Payments';
import { Players } from './Players';
import { Refusal, refuse } from './Refusal';
import { askOwners, championshipRoutes, olderRoutes, type Services, userRoutes } from './routes';
import { readSecret, SignIns } from './SignIns';
import { Support } from './Support';
import { servePage } from './servePage';
import { TOO_MANY_REQUESTS, Traffic } from './Traffic';
import { unpack } from './unpack';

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
  /** Until then the database opens, and nobody is let in. */
  pageBuilt?: Promise<void>;
  /** Addresses of the proxies that stand before it; those on this machine are known. They tell who asks. */
  proxies?: readonly string[];
  /** Milliseconds in which a request has to arrive whole, and its answer, too. */
  patience?: number;
  /** Gets a line for each refusal, each slow request and each answer that didn't arrive. */
  log?: (line: string) => void;
}

export interface RunningBackend {
  address: string;
  /** For the game's setting `backendUrl`. */
  url: string;
  database: Database;
  close(): Promise<void>;
}

/** Bytes of a request without a record. */
const MAX_BODY = 1024 * 1024;
/** As long as the game waits for an answer. */
const PATIENCE = 30_000;
/** Milliseconds after which a request is worth a line. */
const SLOW = 1000;
/** Whoever has asked is gone. */
const HUNG_UP = 'ERR_STREAM_PREMATURE_CLOSE';

const { INVALID_REQUEST_USER_DATA_ERROR_CODE, INVALID_USER_AUTH_TYPE_ERROR_CODE, UNKNOWN_ERROR_CODE } =
  BackendErrorCodes;

/** Players' records, time, products, payments and messages. It keeps nothing outside its database. */
export async function startBackend(options: BackendOptions): Promise<RunningBackend> {
  const { port = 0, host = '127.0.0.1', folder, databaseUrl, secret, page, pageBuilt } = options;
  const { proxies = [], patience = PATIENCE, log = console.log } = options;
  if (databaseUrl && !secret) throw new Error('DATABASE_URL needs BACKEND_SECRET: 32 characters or more');
  // The game is told of a silent server while it still listens.
  const database = new Database({
    url: databaseUrl,
    folder: join(folder, 'database'),
    patience: patience / 3,
  });
  const services: Services = {
    signIns: new SignIns(readSecret(folder, secret)),
    players: new Players(database),
    payments: new Payments(database),
    support: new Support(database),
    championship: new Championship(database),
    traffic: new Traffic(MAX_BODY, log),
  };
  const app = fastify({
    bodyLimit: MAX_BODY,
    requestTimeout: patience,
    http: { headersTimeout: patience, connectionsCheckingInterval: patience / 4 },
    trustProxy: ['loopback', ...proxies],
    forceCloseConnections: true,
    // What a game sends is taken as it is, or not at all.
    ajv: { customOptions: { coerceTypes: false, removeAdditional: false, allowUnionTypes: true } },
  });
  app.addHook('onClose', () => database.close());
  // No browser or proxy asks again on a line before it has its answer, and some KB hold a thousand questions.
  app.addHook('onRequest', ({ socket }, { raw }, next) => {
    const isFirst = raw.socket !== null;
    if (isFirst) next();
    else socket.destroy();
  });
  // Whoever stops reading. A slow line may take as long as it needs for a large file.
  app.addHook('onSend', async (_request, { raw }) => {
    raw.setTimeout(patience);
  });
  if (page) {
    await app.register(async (files) => {
      services.traffic.spreadFiles(files);
      await servePage(files, page);
    });
  }
  await app.register(
    async (api) => {
      // Only saves come packed. Of the page's texts packed copies are there.
      await api.register(compress, { globalDecompression: false });
      await prepareApi(api, services.traffic, patience, log);
      // Inside of the other, as it costs a question to the database.
      askOwners(api, services);
      services.traffic.watch(api);
      const friends = new Friends(database);
      await api.register(async (scope) => friendRoutes(scope, friends), { prefix: '/v1' });
      await api.register(async (scope) => deviceIdRoutes(scope), { prefix: '/v1' });
      await api.register(async (scope) => userRoutes(scope, services), { prefix: '/v2/users' });
      await api.register(async (scope) => olderRoutes(scope, services), { prefix: '/v1' });
      await api.register(async (scope) => championshipRoutes(scope, services), { prefix: '/championship' });
    },
    { prefix: '/api' },
  );
  // It takes seconds at the first start; requests wait for it, pages don't.
  database.open().catch((error: unknown) => console.error('Backend: no database:', error));
  await pageBuilt;
  await app.listen({ port, host });
  const address = `http://127.0.0.1:${(app.server.address() as AddressInfo).port}`;
  return { address, url: `${address}/api/v1/`, database, close: () => app.close() };
}

async function prepareApi(
  api: FastifyInstance,
  traffic: Traffic,
  patience: number,
  log: (line: string) => void,
): Promise<void> {
  api.addHook('onRequest', async ({ method, url, ip }, { raw }) => {
    const start = performance.now();
    raw.once('close', () => {
      const duration = Math.round(performance.now() - start);
      const isRefused = raw.statusCode >= 400 && raw.statusCode < 500 && raw.statusCode !== TOO_MANY_REQUESTS;
      const end = raw.writableFinished ? '' : ', broken off';
      if (isRefused || end || duration > SLOW)
        log(`${ip} ${method} ${url.slice(0, 200)} ${raw.statusCode} ${duration} ms${end}`);
    });
  });
  // These answers lie in memory until they are read. By now the game waits for them no more.
  api.addHook('onSend', async ({ socket }, { raw }) => {
    const end = setTimeout(() => socket.destroy(), patience).unref();
    raw.once('close', () => clearTimeout(end));
  });
  // Pages of the development server have another port; those of other hosts get no answer to read.
  await api.register(cors, { origin: /^https?:\/\/(localhost|127\.0\.0\.1)(:\d+)?$/, maxAge: 600 });

  const parse = promisify(api.getDefaultJsonParser('error', 'error'));
  api.addContentTypeParser(
    'application/json',
    { parseAs: 'buffer' },
    async (request: FastifyRequest, body: Buffer) => {
      const isPacked =
        request.routeOptions.config.mayBePacked && request.headers['content-encoding'] === 'gzip';
      const json = isPacked
        ? await unpack(body, request.routeOptions.bodyLimit, (length) => traffic.payFor(length, request))
        : body;
      // The game names the type of an empty body, too.
      if (json.length === 0) return undefined;
      const text = json.toString();
      if (isIntricate(text)) refuse(INVALID_REQUEST_USER_DATA_ERROR_CODE);
      return parse(request, text);
    },
  );

  api.setNotFoundHandler(() => refuse(UNKNOWN_ERROR_CODE, 404));
  api.setErrorHandler<FastifyError>((error, request, reply) => {
    const { code, message, status } = refusalFrom(error);
    if (status >= 500 && error.code !== HUNG_UP)
      console.error('Backend:', request.method, request.url, error);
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
