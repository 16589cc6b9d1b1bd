import type { FastifyInstance, FastifyRequest } from 'fastify';
import { BackendErrorCodes } from '#scripts/backend/BackendConstants';
import * as bodies from './bodies';
import type { Championship } from './Championship';
import type { Json } from './json';
import { type Payments, type Purchase, products } from './Payments';
import type { Player, Players } from './Players';
import { refuse } from './Refusal';
import { type Account, newSignIn, proveAccounts, type SignIn, type SignIns } from './SignIns';
import type { Support } from './Support';

export interface Services {
  signIns: SignIns;
  players: Players;
  payments: Payments;
  support: Support;
  championship: Championship;
}

const UNAUTHORIZED = 401;
const NOT_FOUND = 404;

const { USER_NOT_FOUND_ERROR_CODE, INVALID_USER_BIND_ACTION_ERROR_CODE } = BackendErrorCodes;

const readToken = (signIns: SignIns, { headers }: FastifyRequest) =>
  signIns.read(/^Bearer (.+)$/.exec(headers.authorization ?? '')?.[1] ?? '');

/** The status tells the game to sign in again. */
export async function signedIn(signIns: SignIns, request: FastifyRequest): Promise<SignIn> {
  const token = await readToken(signIns, request);
  return token && !token.isExpired ? token.signIn : refuse(USER_NOT_FOUND_ERROR_CODE, UNAUTHORIZED);
}

/**
 * A game stays the same one however often its player signs in, so its saves are known to be its own. An old
 * token alone proves nothing: one of its accounts must be among those shown now.
 */
async function signInBefore(
  signIns: SignIns,
  request: FastifyRequest,
  accounts: readonly Account[],
): Promise<SignIn> {
  const before = (await readToken(signIns, request))?.signIn;
  const isSamePlayer = before?.accounts.some(({ type, userId }) =>
    accounts.some((one) => one.type === type && one.userId === userId),
  );
  return before && isSamePlayer ? before : newSignIn();
}

export const answer = (payload: unknown, token?: string) => ({
  success: true,
  payload,
  token,
  timestamp: Date.now(),
});

export interface ById {
  id: string;
}

/** The players' records. */
export function userRoutes(app: FastifyInstance, { players, signIns }: Services): void {
  /** The game gets the records, and a token that says so. */
  const show = (before: SignIn, accounts: readonly Account[], shown: readonly Player[]): Promise<string> => {
    const states = Object.fromEntries(shown.map(({ id, state }) => [id, state]));
    return signIns.issue({ ...before, accounts, known: { ...before.known, ...states } });
  };

  app.post<{ Body: Account[] }>('/load', { schema: { body: bodies.accounts } }, async (request) => {
    const accounts = await proveAccounts(request.body);
    const before = await signInBefore(signIns, request, accounts);
    const found = await players.load(accounts);
    return answer(
      found.map(({ record }) => record),
      await show(before, accounts, found),
    );
  });

  /** For a game that is running and whose token has run out: what it knows of the records is as old as before. */
  app.post<{ Body: Account[] }>('/sign-in', { schema: { body: bodies.accounts } }, async (request) => {
    const accounts = await proveAccounts(request.body);
    const before = await signInBefore(signIns, request, accounts);
    return answer(null, await show(before, accounts, []));
  });

  app.post<{ Body: { authData: Account[]; userData: Json } }>(
    '/create',
    { schema: { body: bodies.object({ authData: bodies.accounts, userData: bodies.record }) } },
    async (request) => {
      const accounts = await proveAccounts(request.body.authData);
      const before = await signInBefore(signIns, request, accounts);
      const player = await players.create(before, accounts, request.body.userData);
      return answer(player.record, await show(before, accounts, [player]));
    },
  );

  app.post<{ Body: { mainUserId: string; authData: Account[] } }>(
    '/merge',
    { schema: { body: bodies.object({ mainUserId: { type: 'string' }, authData: bodies.accounts }) } },
    async (request) => {
      const signIn = await signedIn(signIns, request);
      const accounts = await proveAccounts(request.body.authData);
      const player = await players.merge(signIn, request.body.mainUserId, accounts);
      return answer(player.record, await show(signIn, accounts, [player]));
    },
  );

  app.put<{ Params: ById; Body: Json }>('/:id/save', { schema: { body: bodies.record } }, async (request) => {
    await players.save(await signedIn(signIns, request), request.params.id, request.body);
    return answer(null);
  });

  app.post<{ Params: ById; Body: { action: string; authData: Account } }>(
    '/:id/bind',
    { schema: { body: bodies.object({ action: {}, authData: bodies.account }) } },
    async (request) => {
      const signIn = await signedIn(signIns, request);
      const { action } = request.body;
      const [account] = await proveAccounts([request.body.authData]);
      if (action === 'bind') await players.bind(signIn, request.params.id, account!);
      else if (action === 'unbind') await players.unbind(signIn, request.params.id, account!);
      else refuse(INVALID_USER_BIND_ACTION_ERROR_CODE);
      return answer(null, await show(signIn, [...signIn.accounts, account!], []));
    },
  );

  app.post<{ Params: ById }>('/:id/delete', async (request) => {
    await players.delete(await signedIn(signIns, request), request.params.id);
    return answer(null);
  });
}

/** What the older client asks for. */
export function olderRoutes(app: FastifyInstance, { signIns, players, support, payments }: Services): void {
  app.get('/time', async () => answer({ serverTime: Math.round(Date.now() / 1000) }));
  app.get('/products', async () => answer(products()));

  app.post<{ Params: { type: string }; Body: { payload: Purchase } }>(
    '/payments/:type/confirm',
    { schema: { body: bodies.purchase } },
    async (request) => {
      const { payload } = request.body;
      await players.checkOwner(await signedIn(signIns, request), payload.userId);
      return answer(await payments.confirm(request.params.type, payload));
    },
  );

  app.get<{ Params: ById }>('/users/:id/support-messages', async (request) => {
    const { id } = request.params;
    await players.checkOwner(await signedIn(signIns, request), id);
    return answer(await support.getMessages(id));
  });

  app.post<{ Params: ById & { messageId: string } }>(
    '/users/:id/support-messages/:messageId/process',
    async (request) => {
      const { id, messageId } = request.params;
      await players.checkOwner(await signedIn(signIns, request), id);
      await support.process(id, messageId);
      return answer(null);
    },
  );
}

interface Participant {
  Querystring: { userId: string };
}

/** The championship speaks a language of its own, without an envelope and without a sign-in. */
export function championshipRoutes(app: FastifyInstance, { championship }: Services): void {
  const querystring = bodies.object({ userId: bodies.name(200) });

  app.post<Participant & { Body: { name: string } }>(
    '/syncData',
    { schema: { querystring, body: bodies.object({ name: bodies.name(100) }) } },
    ({ query, body }) => championship.sync(query.userId, body.name),
  );
  app.get<Participant>('/participants', { schema: { querystring } }, ({ query }) =>
    championship.getParticipants(query.userId),
  );
  app.post<Participant & { Body: Parameters<Championship['update']>[1] }>(
    '/participants',
    { schema: { querystring, body: bodies.championshipEntry } },
    async ({ query, body }) => {
      await championship.update(query.userId, body);
      return {};
    },
  );
  app.post<Participant>('/confirmFinish', { schema: { querystring } }, async ({ query }, reply) => {
    const isConfirmed = await championship.confirmFinish(query.userId);
    return reply.status(isConfirmed ? 200 : NOT_FOUND).send({});
  });
}
