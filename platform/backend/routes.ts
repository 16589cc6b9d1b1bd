import { BackendErrorCodes } from '#scripts/backend/BackendConstants';
import { type Account, accountFrom, accountsFrom, joinAccounts, recordFrom, refuse } from './checks';
import { type Payments, products } from './Payments';
import { Refusal } from './Refusal';
import type { Support } from './Support';
import type { Users } from './Users';

export interface Services {
  users: Users;
  payments: Payments;
  support: Support;
}

export interface Request {
  /** The accounts that the player has shown to be theirs. */
  player: readonly Account[];
  /** What stands in the path's variable parts. */
  path: readonly string[];
  body: unknown;
}

export interface Answer {
  payload: unknown;
  /** The player has signed in with them: the answer brings a new token. */
  accounts?: readonly Account[];
}

export type Route = [method: string, path: RegExp, handle: (request: Request, services: Services) => Answer];

/** Sign-ins are taken at their word: only a deployment can ask the providers. */
const userRoutes: Route[] = [
  [
    'POST',
    /^\/api\/v2\/users\/load$/,
    ({ body }, { users }) => {
      const accounts = accountsFrom(body);
      return { payload: users.load(accounts), accounts };
    },
  ],
  [
    'POST',
    /^\/api\/v2\/users\/create$/,
    ({ body }, { users }) => {
      const { authData, userData } = recordFrom(body);
      const accounts = accountsFrom(authData);
      return { payload: users.create(accounts, recordFrom(userData)), accounts };
    },
  ],
  [
    'POST',
    /^\/api\/v2\/users\/merge$/,
    ({ player, body }, { users }) => {
      const { mainUserId, authData } = recordFrom(body);
      const accounts = accountsFrom(authData);
      return { payload: users.merge(player, String(mainUserId), accounts), accounts };
    },
  ],
  [
    'PUT',
    /^\/api\/v2\/users\/([^/]+)\/save$/,
    ({ player, path: [id = ''], body }, { users }) => {
      users.save(player, id, recordFrom(body));
      return { payload: null };
    },
  ],
  [
    'POST',
    /^\/api\/v2\/users\/([^/]+)\/bind$/,
    ({ player, path: [id = ''], body }, { users }) => {
      const { action, authData } = recordFrom(body);
      const account = accountFrom(authData);
      if (action === 'bind') users.bind(player, id, account);
      else if (action === 'unbind') users.unbind(player, id, account);
      else refuse(BackendErrorCodes.INVALID_USER_BIND_ACTION_ERROR_CODE);
      return { payload: null, accounts: joinAccounts(player, [account]) };
    },
  ],
  [
    'POST',
    /^\/api\/v2\/users\/([^/]+)\/delete$/,
    ({ player, path: [id = ''] }, { users }) => {
      users.delete(player, id);
      return { payload: null };
    },
  ],
];

/** Their bodies carry what matters under `payload`. */
const olderRoutes: Route[] = [
  [
    'GET',
    /^\/api\/v1\/users\/([^/]+)\/support-messages$/,
    ({ player, path: [id = ''] }, { users, support }) => {
      users.owned(player, id);
      return { payload: support.getMessages(id) };
    },
  ],
  [
    'POST',
    /^\/api\/v1\/users\/([^/]+)\/support-messages\/([^/]+)\/process$/,
    ({ player, path: [id = '', messageId = ''] }, { users, support }) => {
      users.owned(player, id);
      support.process(id, decodeURIComponent(messageId));
      return { payload: null };
    },
  ],
  ['GET', /^\/api\/v1\/time$/, () => ({ payload: { serverTime: Math.round(Date.now() / 1000) } })],
  ['GET', /^\/api\/v1\/products$/, () => ({ payload: products() })],
  [
    'POST',
    /^\/api\/v1\/payments\/([a-z-]+)\/confirm$/,
    ({ player, path: [type = ''], body }, { users, payments }) => {
      const { payload, jwt } = recordFrom(body);
      if (jwt) throw new Refusal(0, 'Signed requests are not taken here');
      const purchase = recordFrom(payload);
      users.owned(player, purchase['userId']);
      return { payload: payments.confirm(type, String(purchase['userId']), purchase) };
    },
  ],
];

export const routes: readonly Route[] = [...userRoutes, ...olderRoutes];
