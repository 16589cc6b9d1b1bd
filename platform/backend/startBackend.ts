import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { join } from 'node:path';
import { BackendErrorCodes } from '#scripts/backend/BackendConstants';
import { refuse } from './checks';
import { allowPage, answerJson, readJson } from './http';
import { Payments } from './Payments';
import { Refusal } from './Refusal';
import { routes, type Services } from './routes';
import { Support } from './Support';
import { Tokens } from './Tokens';
import { Users } from './Users';

export interface BackendOptions {
  /** 0 takes a free one. */
  port?: number;
  /** Where the records are kept. It belongs to no repository. */
  folder: string;
}

export interface RunningBackend {
  /** For the game's setting `backendUrl`. */
  url: string;
  close(): Promise<void>;
}

/** A backend for one machine: players' records, time, products and payments. Only this machine can reach it. */
export async function startBackend({ port = 0, folder }: BackendOptions): Promise<RunningBackend> {
  const tokens = new Tokens(folder);
  const services = {
    users: new Users(join(folder, 'users')),
    payments: new Payments(join(folder, 'payments')),
    support: new Support(join(folder, 'support')),
  };
  const server = createServer((request, response) => void serve(request, response, tokens, services));
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, '127.0.0.1', resolve);
  });
  return {
    url: `http://127.0.0.1:${(server.address() as AddressInfo).port}/api/v1/`,
    close: () =>
      new Promise((resolve) => {
        server.close(() => resolve());
        server.closeAllConnections();
      }),
  };
}

async function serve(
  request: IncomingMessage,
  response: ServerResponse,
  tokens: Tokens,
  services: Services,
): Promise<void> {
  allowPage(request, response);
  const timestamp = Date.now();
  if (request.method === 'OPTIONS') {
    response.writeHead(204).end();
    return;
  }
  try {
    const { payload, accounts } = await handle(request, tokens, services);
    const token = accounts?.length ? tokens.issue(accounts) : undefined;
    answerJson(response, 200, { success: true, payload, token, timestamp });
  } catch (error) {
    const refusal = error instanceof Refusal ? error : null;
    if (!refusal) console.error('Backend:', request.method, request.url, error);
    const code = refusal?.code ?? BackendErrorCodes.UNKNOWN_ERROR_CODE;
    answerJson(response, refusal?.status ?? 500, {
      success: false,
      code,
      message: refusal?.message,
      timestamp,
    });
  }
}

async function handle(request: IncomingMessage, tokens: Tokens, services: Services) {
  const { pathname } = new URL(request.url ?? '/', 'http://localhost');
  for (const [method, pattern, run] of routes) {
    const match = request.method === method && pattern.exec(pathname);
    if (!match) continue;
    const token = /^Bearer (.+)$/.exec(request.headers.authorization ?? '')?.[1];
    const player = token ? tokens.read(token) : [];
    return run({ player, path: match.slice(1), body: await readJson(request) }, services);
  }
  return refuse(BackendErrorCodes.UNKNOWN_ERROR_CODE, 404);
}
