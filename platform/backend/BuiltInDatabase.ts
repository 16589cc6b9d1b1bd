import { Duplex } from 'node:stream';
import { Worker } from 'node:worker_threads';

const program = new URL('./builtInDatabase.worker.mjs', import.meta.url);

/**
 * A connection to a PostgreSQL that runs inside this process and keeps its data in a folder. It begins and ends
 * with the connection, of which there can be only one.
 */
export class BuiltInDatabase extends Duplex {
  private worker?: Worker;

  constructor(private readonly folder: string) {
    super();
  }

  /** Called as for a socket, like the methods below. */
  connect(): this {
    this.worker = new Worker(program, { workerData: this.folder });
    this.worker.once('message', () => {
      this.worker!.on('message', (answer: Uint8Array) => this.push(answer));
      this.emit('connect');
    });
    this.worker.once('error', (error) => this.destroy(error));
    this.worker.once('exit', () => this.destroy());
    return this;
  }
  setNoDelay(): void {}
  setKeepAlive(): void {}
  ref(): void {}
  unref(): void {}

  override _read(): void {}

  override _write(chunk: Buffer, _encoding: string, done: () => void): void {
    this.worker!.postMessage(chunk);
    done();
  }

  override _writev(writes: { chunk: Buffer }[], done: () => void): void {
    this._write(Buffer.concat(writes.map(({ chunk }) => chunk)), '', done);
  }
}
