import { resolve } from 'node:path';
import files from '@fastify/static';
import type { FastifyInstance } from 'fastify';

/** Names that change with what is in the file. */
const HASHED = /[/\\](assets[/\\][^/\\]+-[\w-]{8}|[0-9a-f]{20})\.\w+$/;

/** The built game. Nothing outside its folder can be read. */
export async function servePage(app: FastifyInstance, folder: string): Promise<void> {
  await app.register(files, {
    root: resolve(folder),
    preCompressed: true,
    cacheControl: false,
    setHeaders(reply, path) {
      const isHashed = HASHED.test(path.replace(/\.(br|gz)$/, ''));
      reply.header('Cache-Control', isHashed ? 'public, max-age=31536000, immutable' : 'no-cache');
    },
  });
  // The game asks whether a bundle has pictures: a no isn't a fault, which browsers make of a 404.
  app.setNotFoundHandler((_request, reply) => reply.sendFile('index.html'));
}
