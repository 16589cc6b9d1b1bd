import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';
import { BackendErrorCodes } from '#scripts/backend/BackendConstants';
import * as bodies from './bodies';
import type { Championship, Entrant } from './Championship';
import type { Json } from './json';
import { type Payments, type Purchase, products } from './Payments';
import type { Player, Players } from './Players';
import type { RateLimiter } from './RateLimiter';
import { refuse } from './Refusal';
import { type Account, newSignIn, type SignIn, type SignIns, verifyAccounts } from './SignIns';
import type { Support } from './Support';

export interface Services {
  signIns: SignIns;
  players: Players;
  payments: Payments;
  support: Support;
  championship: Championship;
  traffic: RateLimiter;
}

/** Bytes of a request with a record. A player who has bought everything in all rooms reaches half of this. */
const MAX_RECORD = 2 * 1024 * 1024;
/** Bytes, as `weigh` counts them, that make a large answer. A finished story reaches two thirds of this. */
const LARGE_RECORDS = 1_000_000;
/** Records that a token lists. Node.js refuses requests with very long headers, which carry the token. */
const MAX_KNOWN = 50;

const UNAUTHORIZED = 401;
const NOT_FOUND = 404;

const { USER_NOT_FOUND_ERROR_CODE, USER_AUTH_NOT_FOUND_ERROR_CODE, INVALID_USER_BIND_ACTION_ERROR_CODE } =
  BackendErrorCodes;

const readToken = (signIns: SignIns, { headers }: FastifyRequest) =>
  signIns.read(/^Bearer (.+)$/.exec(headers.authorization ?? '')?.[1] ?? '');

/**
 * Returns the sign-in of the request, which counts towards the limit of its game. Without a valid token it is
 * refused with the status that makes the game sign in again.
 */
async function authenticate(
  { signIns, traffic }: Pick<Services, 'signIns' | 'traffic'>,
  request: FastifyRequest,
): Promise<SignIn> {
  const token = await readToken(signIns, request);
  if (!token || token.isExpired) return refuse(USER_NOT_FOUND_ERROR_CODE, UNAUTHORIZED);
  traffic.limitGame(token.signIn.id, request);
  return token.signIn;
}

declare module 'fastify' {
  interface FastifyContextConfig {
    /** The route checks the owner of the record itself, in one step with its work. */
    checksOwner?: boolean;
    /** Requests may be packed with gzip. */
    mayBePacked?: boolean;
  }
  interface FastifyRequest {
    /** Set if the path has parameters or the query a `userId`. */
    signIn: SignIn;
  }
}

interface Participant {
  Querystring: { userId: string };
}

/** The game puts its platform before the player's id. */
const playerIn = (userId: string): string => userId.slice(userId.lastIndexOf(':') + 1);

/**
 * Lets only its owner reach a player's record, in all routes that are added afterwards. The player's id is in
 * the path or, for the championship, in the query.
 */
export function requireOwner(
  app: FastifyInstance,
  services: Pick<Services, 'signIns' | 'players' | 'traffic'>,
): void {
  app.decorateRequest('signIn');
  app.addHook('onRoute', (route) => {
    const work = route.handler;
    const isInPath = route.url.includes(':');
    route.handler = async (request, reply) => {
      const { id } = request.params as IdParams;
      const { userId } = request.query as Partial<Participant['Querystring']>;
      const isInQuery = userId !== undefined;
      if (isInPath || isInQuery) request.signIn = await authenticate(services, request);
      if (isInPath && !route.config?.checksOwner) await services.players.checkOwner(request.signIn, id);
      if (isInQuery) await services.players.checkOwner(request.signIn, playerIn(String(userId)));
      return work.call(app, request, reply);
    };
  });
}

const isSameAccount = (a: Account, b: Account): boolean => a.type === b.type && a.userId === b.userId;

/**
 * A game keeps its id however often its player signs in, so that its saves are recognised as its own. An old
 * token alone proves nothing: one of its accounts must be among those shown now.
 */
async function findPreviousSignIn(
  signIns: SignIns,
  request: FastifyRequest,
  accounts: readonly Account[],
): Promise<SignIn> {
  const before = (await readToken(signIns, request))?.signIn;
  const isSamePlayer = before?.accounts.some((known) => accounts.some((one) => isSameAccount(one, known)));
  return before && isSamePlayer ? before : newSignIn();
}

export const answer = (payload: unknown, token?: string) => ({
  success: true,
  payload,
  token,
  timestamp: Date.now(),
});

/** The same for a payload that is JSON already. */
function answerJson(reply: FastifyReply, payload: string, token: string): string {
  // Fastify would send it as plain text.
  reply.type('application/json; charset=utf-8');
  return JSON.stringify(answer(null, token)).replace('null', () => payload);
}

export interface IdParams {
  id: string;
}

/** For routes that check the owner themselves. */
const ownCheck = { checksOwner: true };

/** Routes for the players' records. */
export function userRoutes(app: FastifyInstance, services: Services): void {
  const { players, signIns } = services;
  /** Returns a token that notes which records the game has now seen. */
  const show = (
    before: SignIn,
    accounts: readonly Account[],
    shown: readonly Pick<Player, 'id' | 'state'>[],
  ): Promise<string> => {
    const states = Object.fromEntries(shown.map(({ id, state }) => [id, state]));
    const older = Object.entries(before.known).filter(([id]) => !Object.hasOwn(states, id));
    const known = Object.fromEntries([...older, ...Object.entries(states)].slice(-MAX_KNOWN));
    return signIns.issue({ ...before, accounts, known });
  };

  app.post<{ Body: Account[] }>('/load', { schema: { body: bodies.accounts } }, async (request, reply) => {
    services.traffic.limitLoading(request);
    const accounts = await verifyAccounts(request.body);
    const before = await findPreviousSignIn(signIns, request, accounts);
    const load = async () => {
      const found = await players.load(accounts);
      const records = found.map(({ record }) => record);
      return answerJson(reply, `[${records.join(',')}]`, await show(before, accounts, found));
    };
    const isLarge = (await players.weigh(accounts)) >= LARGE_RECORDS;
    return isLarge ? services.traffic.queueLargeAnswer(request, load) : load();
  });

  /** For a running game whose token has expired. What it knows of the records stays as old as before. */
  app.post<{ Body: Account[] }>('/sign-in', { schema: { body: bodies.accounts } }, async (request) => {
    const accounts = await verifyAccounts(request.body);
    const before = await findPreviousSignIn(signIns, request, accounts);
    return answer(null, await show(before, accounts, []));
  });

  app.post<{ Body: { authData: Account[]; userData: Json } }>(
    '/create',
    {
      schema: { body: bodies.object({ authData: bodies.accounts, userData: bodies.record }) },
      bodyLimit: MAX_RECORD,
    },
    async (request, reply) => {
      services.traffic.limitLoading(request);
      // Last, as games that have to wait try again and again, and must not use up the games that may begin here.
      services.traffic.limitNewGames(request);
      const accounts = await verifyAccounts(request.body.authData);
      const before = await findPreviousSignIn(signIns, request, accounts);
      const player = await players.create(before, accounts, request.body.userData);
      return answerJson(reply, player.record, await show(before, accounts, [player]));
    },
  );

  app.post<{ Body: { mainUserId: string; authData: Account[] } }>(
    '/merge',
    { schema: { body: bodies.object({ mainUserId: { type: 'string' }, authData: bodies.accounts }) } },
    async (request, reply) => {
      const signIn = await authenticate(services, request);
      services.traffic.limitLoading(request);
      const accounts = await verifyAccounts(request.body.authData);
      const player = await players.merge(signIn, request.body.mainUserId, accounts);
      return answerJson(reply, player.record, await show(signIn, accounts, [player]));
    },
  );

  app.put<{ Params: IdParams; Body: Json }>(
    '/:id/save',
    { schema: { body: bodies.record }, config: { ...ownCheck, mayBePacked: true }, bodyLimit: MAX_RECORD },
    async (request) => {
      const { signIn, params, body } = request;
      const save = () => players.save(signIn, params.id, body);
      const { state, written } = await services.traffic.store(request, save);
      services.traffic.chargeWritten(written, request);
      return answer(null, await show(signIn, signIn.accounts, [{ id: params.id, state }]));
    },
  );

  app.post<{ Params: IdParams; Body: { action: string; authData: Account } }>(
    '/:id/bind',
    { schema: { body: bodies.object({ action: {}, authData: bodies.account }) }, config: ownCheck },
    async ({ signIn, params, body: { action, authData } }) => {
      const [account] = await verifyAccounts([authData]);
      if (!account) return refuse(USER_AUTH_NOT_FOUND_ERROR_CODE);
      if (action === 'bind') await players.bind(signIn, params.id, account);
      else if (action === 'unbind') await players.unbind(signIn, params.id, account);
      else refuse(INVALID_USER_BIND_ACTION_ERROR_CODE);
      // An account that was unbound stays in the token: it is still the player's.
      const others = signIn.accounts.filter((one) => !isSameAccount(one, account));
      return answer(null, await show(signIn, [...others, account].slice(-bodies.accounts.maxItems), []));
    },
  );

  app.post<{ Params: IdParams }>('/:id/delete', async ({ params }) => {
    await players.delete(params.id);
    return answer(null);
  });
}

/** Routes that the game calls through `requester`, its older client. */
export function olderRoutes(app: FastifyInstance, services: Services): void {
  const { players, support, payments } = services;
  app.get('/time', async () => answer({ serverTime: Math.round(Date.now() / 1000) }));
  app.get('/products', async () => answer(products()));

  app.post<{ Params: { type: string }; Body: { payload: Purchase } }>(
    '/payments/:type/confirm',
    { schema: { body: bodies.purchase }, config: ownCheck },
    async ({ signIn, params, body: { payload } }) => {
      await players.checkOwner(signIn, payload.userId);
      return answer(await payments.confirm(params.type, payload));
    },
  );

  app.get<{ Params: IdParams }>('/users/:id/support-messages', async ({ params }) =>
    answer(await support.getMessages(params.id)),
  );

  app.post<{ Params: IdParams & { messageId: string } }>(
    '/users/:id/support-messages/:messageId/process',
    { schema: { params: bodies.object({ messageId: bodies.name(200) }) } },
    async ({ params }) => {
      await support.process(params.id, params.messageId);
      return answer(null);
    },
  );
}

/** The championship has answers of its own, without the usual envelope. */
export function championshipRoutes(app: FastifyInstance, { championship }: Services): void {
  const querystring = bodies.object({ userId: bodies.name(200) });
  const entrant = ({ query: { userId } }: FastifyRequest<Participant>): Entrant => ({
    id: playerIn(userId),
    userId,
  });

  app.post<Participant & { Body: { name: string } }>(
    '/syncData',
    { schema: { querystring, body: bodies.object({ name: bodies.name(100) }) } },
    async (request) => championship.sync(entrant(request), request.body.name),
  );
  app.get<Participant>('/participants', { schema: { querystring } }, async (request) =>
    championship.getParticipants(entrant(request)),
  );
  app.post<Participant & { Body: Parameters<Championship['update']>[1] }>(
    '/participants',
    { schema: { querystring, body: bodies.championshipEntry } },
    async (request) => {
      await championship.update(entrant(request), request.body);
      return {};
    },
  );
  app.post<Participant>('/confirmFinish', { schema: { querystring } }, async (request, reply) => {
    const isConfirmed = await championship.confirmFinish(entrant(request));
    return reply.status(isConfirmed ? 200 : NOT_FOUND).send({});
  });
}
