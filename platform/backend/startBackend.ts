import { type AddressInfo, Server } from 'node:net';
import { join } from 'node:path';
import { setTimeout as pause } from 'node:timers/promises';
import { promisify } from 'node:util';
import compress from '@fastify/compress';
import fastify, { type FastifyError, type FastifyInstance, type FastifyRequest } from 'fastify';
import { BackendErrorCodes, BackendErrorMessages } from '#scripts/backend/BackendConstants';
import { Championship } from './Championship';
import { Database } from './Database';
import { decompressBody } from './decompressBody';
import { deviceIdRoutes } from './deviceIdRoutes';
import { Friends } from './Friends';
import { friendRoutes } from './friendRoutes';
import { isTooComplex } from './json';
import { Payments } from './Payments';
import { Players } from './Players';
import { RateLimiter, TOO_MANY_REQUESTS } from './RateLimiter';
import { Refusal, refuse } from './Refusal';
import { championshipRoutes, olderRoutes, requireOwner, type Services, userRoutes } from './routes';
import { readSecret, SignIns } from './SignIns';
import { Support } from './Support';
import { servePage } from './servePage';

export interface BackendOptions {
  /** 0 picks a free port. */
  port?: number;
  /** Without it only this machine can reach the backend. */
  host?: string;
  /** Holds the built-in database and, unless it is given, the secret. Keep it out of any repository. */
  folder: string;
  /** Address of a PostgreSQL server, which any number of backends may share. */
  databaseUrl?: string;
  /** Signs the players' tokens. All backends of one database need the same secret. */
  secret?: string;
  /** Folder of the built game, to be served from the same address. */
  page?: string;
  /** Resolves when the page is built. Until then the database opens, but no requests are accepted. */
  pageBuilt?: Promise<void>;
  /** Addresses of proxies that pass on the client's address. Those on this machine are trusted anyway. */
  proxies?: readonly string[];
  /** Milliseconds in which a request must arrive completely, and so must its answer if that isn't a file. */
  timeout?: number;
  /**
   * Gets a line for each call of the API that is refused or slow, or whose answer didn't arrive: for each address
   * twenty at once, then one a minute. Of refusals for too many requests, it gets only one a minute from each sender.
   */
  log?: (line: string) => void;
}

export interface RunningBackend {
  address: string;
  /** Value for the game's setting `backendUrl`. */
  url: string;
  database: Database;
  close(): Promise<void>;
  /** As `close`, but first takes no more connections and answers all calls of the API that are under way. */
  finish(): Promise<void>;
}

/** Bytes of a request without a record. */
const MAX_BODY = 1024 * 1024;
/** Milliseconds. The game waits as long for an answer. */
const TIMEOUT = 30_000;
/** Milliseconds after which a request is logged as slow. */
const SLOW = 1000;
/** Milliseconds for which the log leaves out faults that it already has. */
const REPEAT = 60_000;
/** The client has closed the connection. */
const CONNECTION_CLOSED = 'ERR_STREAM_PREMATURE_CLOSE';

const { INVALID_REQUEST_USER_DATA_ERROR_CODE, INVALID_USER_AUTH_TYPE_ERROR_CODE, UNKNOWN_ERROR_CODE } =
  BackendErrorCodes;

/** Starts the server for players' records, payments, friends and the championship, and for the built page. */
export async function startBackend(options: BackendOptions): Promise<RunningBackend> {
  const { port = 0, host = '127.0.0.1', folder, databaseUrl, secret, page, pageBuilt } = options;
  const { proxies = [], timeout = TIMEOUT, log = console.log } = options;
  if (databaseUrl && !secret)
    throw new Error('With DATABASE_URL, set BACKEND_SECRET as well: a random text of at least 32 characters');
  // Shorter than the game's own timeout, so that it still gets an answer when the database is silent.
  const database = new Database({
    url: databaseUrl,
    folder: join(folder, 'database'),
    timeout: timeout / 3,
  });
  const services: Services = {
    signIns: new SignIns(readSecret(folder, secret), database, log),
    players: new Players(database),
    payments: new Payments(database),
    support: new Support(database),
    championship: new Championship(database),
    traffic: new RateLimiter(MAX_BODY, log),
  };
  const app = fastify({
    bodyLimit: MAX_BODY,
    requestTimeout: timeout,
    http: { headersTimeout: timeout, connectionsCheckingInterval: timeout / 4 },
    trustProxy: ['loopback', ...proxies],
    forceCloseConnections: true,
    // Requests are taken as they are or refused, never corrected.
    ajv: { customOptions: { coerceTypes: false, removeAdditional: false } },
  });
  // Node.js may drop headers after the first thousand, among them the client's address from the proxy.
  app.server.maxHeadersCount = 0;
  app.addHook('onClose', () => database.close());
  // Only the API takes bodies, and its parser refuses those that would fill the memory.
  app.removeAllContentTypeParsers();
  // Browsers and proxies send one request at a time on a connection. Others could pack thousands into it.
  app.addHook('onRequest', ({ socket }, { raw }, next) => {
    // A response only gets its socket when all earlier ones have been sent.
    const isFirst = raw.socket !== null;
    // A client that has hung up may have no address any more, by which to limit it. Once asked for, an address stays
    // known.
    if (isFirst && socket.remoteAddress) next();
    else socket.destroy();
  });
  // Cuts off clients that stop reading. A slow connection may take as long as it needs for a large file.
  app.addHook('onSend', async (_request, { raw }) => {
    raw.setTimeout(timeout);
    // Otherwise players and proxies would go on using this connection.
    if (!app.server.listening) raw.setHeader('Connection', 'close');
  });
  if (page) {
    await app.register(async (files) => {
      services.traffic.queueFiles(files);
      await servePage(files, page);
    });
  }
  /** Calls of the API that haven't been answered completely. */
  let underWay = 0;
  await app.register(
    async (api) => {
      api.addHook('onRequest', async (_request, { raw }) => {
        underWay++;
        raw.once('close', () => underWay--);
      });
      // Packs the answers. Of the requests, only saves arrive packed, and the parser in `prepareApi` unpacks
      // them. The page's text files are already there as packed copies.
      await api.register(compress, { globalDecompression: false });
      await prepareApi(api, services.traffic, timeout, log);
      // Before `watch`, which then also limits this check: it costs a database query.
      requireOwner(api, services);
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
  // The first start takes seconds. Requests wait for the database, pages don't.
  database.open().catch((error: unknown) => console.error('Backend: cannot open the database:', error));
  await pageBuilt;
  await app.listen({ port, host });
  const address = `http://127.0.0.1:${(app.server.address() as AddressInfo).port}`;
  const close = () => app.close();
  const finish = async () => {
    // An HTTP server would also cut off connections whose next call has arrived but hasn't been read.
    Server.prototype.close.call(app.server);
    // Doesn't wait for idle connections, nor for files: the game fetches those again.
    do await pause(100);
    while (underWay > 0);
    await close();
  };
  return { address, url: `${address}/api/v1/`, database, close, finish };
}

async function prepareApi(
  api: FastifyInstance,
  traffic: RateLimiter,
  timeout: number,
  log: (line: string) => void,
): Promise<void> {
  api.addHook('onRequest', async ({ method, url, ip }, reply) => {
    // A proxy that keeps answers would tell games an old time, and bring players their gifts again.
    reply.header('Cache-Control', 'no-store');
    const { raw } = reply;
    const start = performance.now();
    raw.once('close', () => {
      const duration = Math.round(performance.now() - start);
      const isRefused = raw.statusCode >= 400 && raw.statusCode < 500 && raw.statusCode !== TOO_MANY_REQUESTS;
      const end = raw.writableFinished ? '' : ', connection closed early';
      if ((isRefused || end || duration > SLOW) && traffic.mayLog(ip))
        log(`${ip} ${method} ${url.slice(0, 200)} ${raw.statusCode} ${duration} ms${end}`);
    });
  });
  // These answers stay in memory until they are read. After this time the game no longer waits for them.
  api.addHook('onSend', async ({ socket }, { raw }) => {
    const end = setTimeout(() => socket.destroy(), timeout).unref();
    raw.once('close', () => clearTimeout(end));
  });

  // Refuses bodies with keys such as `__proto__`, which could change other objects.
  const parse = promisify(api.getDefaultJsonParser('error', 'error'));
  api.addContentTypeParser(
    'application/json',
    { parseAs: 'buffer' },
    async (request: FastifyRequest, body: Buffer) => {
      const isPacked =
        request.routeOptions.config.mayBePacked && request.headers['content-encoding'] === 'gzip';
      const json = isPacked
        ? await decompressBody(body, request.routeOptions.bodyLimit, (length) =>
            traffic.chargeUnpacked(length, request),
          )
        : body;
      // The game sends a content type even with an empty body.
      if (json.length === 0) return undefined;
      return traffic.parse(request, () => {
        const text = json.toString();
        if (isTooComplex(text)) refuse(INVALID_REQUEST_USER_DATA_ERROR_CODE);
        return parse(request, text);
      });
    },
  );

  api.setNotFoundHandler(() => refuse(UNKNOWN_ERROR_CODE, 404));
  // Otherwise the page's files would answer an unknown `GET`, and the game take the page for a success.
  api.get('/*', (_request, reply) => reply.callNotFound());
  // While the database is down, all requests have the same fault, which would fill the disk.
  const logged = new Set<string>();
  api.setErrorHandler<FastifyError>((error, request, reply) => {
    const { code, message, status } = refusalFrom(error);
    const fault = String(error);
    if (status >= 500 && error.code !== CONNECTION_CLOSED && !logged.has(fault)) {
      logged.add(fault);
      setTimeout(() => logged.delete(fault), REPEAT).unref();
      console.error('Backend (each fault once a minute):', request.method, request.url, error);
    }
    return reply.status(status).send({ success: false, code, message, timestamp: Date.now() });
  });
}

function refusalFrom(error: FastifyError): Refusal {
  if (error instanceof Refusal) return error;
  const { statusCode: status = 500, validation } = error;
  // Malformed accounts have an error code of their own. Other requests with such a field get it, too, but
  // their senders only look at the status.
  const isAccount = validation?.some(({ instancePath, params }) =>
    /\/(type|userId)$/.test(`${instancePath}/${params['missingProperty'] ?? ''}`.replace(/\/$/, '')),
  );
  const requestErrorCode = isAccount
    ? INVALID_USER_AUTH_TYPE_ERROR_CODE
    : INVALID_REQUEST_USER_DATA_ERROR_CODE;
  const code = status < 500 ? requestErrorCode : UNKNOWN_ERROR_CODE;
  return new Refusal(code, BackendErrorMessages[code]!, status);
}
