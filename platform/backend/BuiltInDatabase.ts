import { Duplex } from 'node:stream';
import { Worker } from 'node:worker_threads';

const program = new URL('./builtInDatabase.worker.mjs', import.meta.url);

/**
 * A connection to a PostgreSQL that runs inside this process and keeps its data in a folder. The database
 * starts and stops with the connection, so there can be only one.
 */
export class BuiltInDatabase extends Duplex {
  private worker?: Worker;

  constructor(private readonly folder: string) {
    super();
  }

  /** `pg` calls this and the methods below as it would those of a socket. */
  connect(): this {
    this.worker = new Worker(program, { workerData: this.folder });
    // The first message says that the database is open, all others are its answers.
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
