import { createReadStream, existsSync, readFileSync, statSync } from 'node:fs';
import { createServer, type IncomingMessage, request, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { extname, join, normalize } from 'node:path';
import { gzipSync } from 'node:zlib';

const types: Readonly<Record<string, string>> = {
  '.html': 'text/html',
  '.js': 'text/javascript',
  '.css': 'text/css',
  '.json': 'application/json',
  '.webmanifest': 'application/manifest+json',
  '.svg': 'image/svg+xml',
  '.webp': 'image/webp',
  '.mp3': 'audio/mpeg',
  '.woff2': 'font/woff2',
};
const texts = new Set(['.html', '.js', '.css', '.json', '.webmanifest', '.svg']);

/** A built page as a usual host gives it out: texts compressed, and the backend at the same address. */
export async function serveFolder(folder: string, backend: string) {
  const compressed = new Map<string, Buffer>();

  function sendFile(path: string, response: ServerResponse) {
    const file = join(folder, normalize(path === '/' ? '/index.html' : path));
    if (!existsSync(file) || !statSync(file).isFile()) {
      response.writeHead(404).end();
      return;
    }
    const kind = extname(file);
    response.setHeader('Content-Type', types[kind] ?? 'application/octet-stream');
    if (!texts.has(kind)) {
      createReadStream(file).pipe(response);
      return;
    }
    const text = compressed.get(file) ?? gzipSync(readFileSync(file));
    compressed.set(file, text);
    response.setHeader('Content-Encoding', 'gzip').end(text);
  }

  function passOn(asked: IncomingMessage, response: ServerResponse) {
    const { method, headers } = asked;
    const passed = request(new URL(asked.url!, backend), { method, headers }, (answer) => {
      response.writeHead(answer.statusCode!, answer.headers);
      answer.pipe(response);
    });
    passed.on('error', () => response.writeHead(502).end());
    asked.pipe(passed);
  }

  const server = createServer((asked, response) => {
    const { pathname } = new URL(asked.url!, backend);
    if (pathname.startsWith('/api/')) passOn(asked, response);
    else sendFile(pathname, response);
  });
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  return {
    address: `http://127.0.0.1:${(server.address() as AddressInfo).port}/`,
    close() {
      server.closeAllConnections();
      server.close();
    },
  };
}
