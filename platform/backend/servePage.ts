import { createHash } from 'node:crypto';
import { readFileSync, statSync } from 'node:fs';
import { join, resolve } from 'node:path';
import files from '@fastify/static';
import type { FastifyError, FastifyInstance } from 'fastify';

/** Names that change with what is in the file. */
const HASHED = /[/\\](assets[/\\][^/\\]+-[\w-]{8}|[0-9a-f]{20})\.\w+$/;

/** Scripts written into the page itself. */
const OWN_SCRIPT = /<script>(.*?)<\/script>/gs;

/** Only the game's own scripts may run, and no other site can embed the page to lead taps into the shop. */
function policyOf(page: string): string {
  const hashes = [...readFileSync(page, 'utf8').matchAll(OWN_SCRIPT)].map(
    ([, script]) => `'sha256-${createHash('sha256').update(script!).digest('base64')}'`,
  );
  return [
    `script-src 'self' ${hashes.join(' ')}`,
    "object-src 'none'",
    "base-uri 'none'",
    "frame-ancestors 'none'",
  ].join('; ');
}

/** The last policy, and which version of the page it is for. */
let last = { page: '', changedAt: 0, policy: '' };

/** Makes a policy only once for each version of the page, as this takes longer than sending the page. */
function findPolicy(page: string): string {
  const changedAt = statSync(page).mtimeMs;
  if (page !== last.page || changedAt !== last.changedAt) last = { page, changedAt, policy: policyOf(page) };
  return last.policy;
}

/** No file of the game is older. Some hosts give all files the same date, in 1980 for example. */
const FIRST_DATE = Date.UTC(2026, 0);

/** Serves the built game. Nothing outside its folder can be read. */
export async function servePage(app: FastifyInstance, folder: string): Promise<void> {
  const date = statSync(join(folder, 'index.html'), { throwIfNoEntry: false })?.mtimeMs;
  // Otherwise browsers would keep an old page of the same length, whose files are gone.
  const isDated = date === undefined || date > FIRST_DATE;
  await app.register(files, {
    root: resolve(folder),
    preCompressed: true,
    cacheControl: false,
    etag: isDated,
    lastModified: isDated,
    setHeaders(reply, path) {
      const file = path.replace(/\.(br|gz)$/, '');
      const isHashed = HASHED.test(file);
      reply.header('Cache-Control', isHashed ? 'public, max-age=31536000, immutable' : 'no-cache');
      reply.header('X-Content-Type-Options', 'nosniff');
      if (!file.endsWith('.html')) return;
      // Some proxies rewrite scripts, which the policy would then block.
      reply.header('Cache-Control', 'no-cache, no-transform');
      reply.header('Content-Security-Policy', findPolicy(file));
      reply.header('Referrer-Policy', 'same-origin');
    },
  });
  // Links and redirects from other addresses often end with two slashes, which the library refuses.
  app.setErrorHandler<FastifyError>((error, _request, reply) =>
    error.code === 'FST_STATIC_FORBIDDEN_PATH' ? reply.redirect('/') : reply.send(error),
  );
  app.setNotFoundHandler(({ url }, reply) => {
    // The file belonged to an older version. The game must neither take the page for it nor keep asking.
    if (HASHED.test(url.split('?')[0]!))
      return reply.status(404).header('Cache-Control', 'no-store').send('This file is gone');
    // The game also asks for the pictures of bundles that have none. It gets the page, from which it knows
    // that there are none. A 404 would say so, too, but browsers report it as a fault.
    return reply.sendFile('index.html');
  });
}
