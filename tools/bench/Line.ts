import { type AddressInfo, connect, createServer, type Server, type Socket } from 'node:net';

export interface LineQuality {
  /** Bytes a second. */
  speed: number;
  /** Milliseconds by which each request is late at the backend. Its reply isn't delayed any further. */
  latency: number;
}

/** Milliseconds. */
const SEND_INTERVAL = 4;
/** Bytes that one connection gets before the next has its turn. */
const CHUNK_SIZE = 1400;

/**
 * Simulates the connection between a page and its backend. The browser's own speed limit would keep the page
 * busy with each piece that arrives, just while it starts.
 */
export class Line {
  quality: LineQuality = { speed: 1e9, latency: 0 };
  /** How many bytes the page has received. */
  bytes = 0;
  /** What the backend has sent to each page and the line hasn't passed on yet. */
  private readonly waiting = new Map<Socket, Buffer[]>();
  private readonly timer = setInterval(() => this.send(), SEND_INTERVAL);
  private sentAt = performance.now();
  /** Bytes that may go now. Negative if too many have gone. */
  private room = 0;
  private readonly sockets = new Set<Socket>();

  private constructor(
    private readonly server: Server,
    private readonly port: number,
  ) {
    server.on('connection', (page) => this.join(page));
  }

  /** Opens a line to the backend at this address. */
  static async to(address: string): Promise<Line> {
    const server = createServer();
    await new Promise<void>((ready) => server.listen(0, '127.0.0.1', ready));
    return new Line(server, Number(new URL(address).port));
  }

  get address(): string {
    return `http://127.0.0.1:${(this.server.address() as AddressInfo).port}`;
  }

  close(): void {
    clearInterval(this.timer);
    for (const socket of this.sockets) socket.destroy();
    this.server.close();
  }

  private join(page: Socket): void {
    const backend = connect(this.port, '127.0.0.1');
    for (const [socket, other] of [
      [page, backend],
      [backend, page],
    ] as const) {
      this.sockets.add(socket);
      socket.setNoDelay();
      socket.on('error', () => other.destroy());
      socket.on('close', () => {
        this.sockets.delete(socket);
        this.waiting.delete(socket);
        other.destroy();
      });
    }
    page.on('data', (data) => setTimeout(() => backend.write(data), this.quality.latency));
    backend.on('data', (data) => this.waiting.set(page, [...(this.waiting.get(page) ?? []), data]));
  }

  /** Sends what the time since the last call allows, with all connections taking turns. */
  private send(): void {
    const now = performance.now();
    // Unused capacity is lost.
    this.room = Math.min(this.room, 0) + (this.quality.speed * (now - this.sentAt)) / 1000;
    this.sentAt = now;
    const parts = new Map<Socket, Buffer[]>();
    while (this.room > 0 && this.waiting.size > 0) {
      for (const [page, [first, ...rest]] of this.waiting) {
        const part = first!.subarray(0, CHUNK_SIZE);
        const left = first!.subarray(CHUNK_SIZE);
        const next = left.length > 0 ? [left, ...rest] : rest;
        if (next.length > 0) this.waiting.set(page, next);
        else this.waiting.delete(page);
        parts.set(page, [...(parts.get(page) ?? []), part]);
        this.room -= part.length;
      }
    }
    for (const [page, all] of parts) {
      const data = Buffer.concat(all);
      this.bytes += data.length;
      page.write(data);
    }
  }
}
