import type { IncomingMessage, ServerResponse } from 'node:http';
import { BackendErrorCodes } from '#scripts/backend/BackendConstants';
import { refuse } from './checks';

const MAX_BODY = 8 * 1024 * 1024;

/** An empty body is no value. */
export async function readJson(request: IncomingMessage): Promise<unknown> {
  const chunks: Buffer[] = [];
  let size = 0;
  for await (const chunk of request as AsyncIterable<Buffer>) {
    size += chunk.length;
    if (size > MAX_BODY) refuse(BackendErrorCodes.INVALID_REQUEST_USER_DATA_ERROR_CODE, 413);
    chunks.push(chunk);
  }
  const text = Buffer.concat(chunks).toString();
  try {
    return text ? (JSON.parse(text) as unknown) : undefined;
  } catch {
    return refuse(BackendErrorCodes.INVALID_REQUEST_USER_DATA_ERROR_CODE);
  }
}

/** The game's page has another port than this server; pages of other hosts get no answer to read. */
export function allowPage({ headers }: IncomingMessage, response: ServerResponse): void {
  const { origin } = headers;
  if (!origin || !/^https?:\/\/(localhost|127\.0\.0\.1)(:\d+)?$/.test(origin)) return;
  response.setHeader('Access-Control-Allow-Origin', origin);
  response.setHeader('Vary', 'Origin');
  response.setHeader('Access-Control-Allow-Methods', 'GET, POST, PUT');
  response.setHeader('Access-Control-Allow-Headers', 'Authorization, Content-Type');
  response.setHeader('Access-Control-Max-Age', '600');
}

export function answerJson(response: ServerResponse, status: number, body: object): void {
  response.writeHead(status, { 'Content-Type': 'application/json; charset=utf-8' });
  response.end(JSON.stringify(body));
}
