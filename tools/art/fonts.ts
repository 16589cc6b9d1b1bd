import { existsSync, readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import { inflateSync } from 'node:zlib';
import { writeAtomically } from './files';

const files = ['latin-800', 'latin-900', 'cyrillic-800', 'cyrillic-900'];

/**
 * Turns a WOFF font into a TTF one, which has the same tables, but not deflated. The numbers are places and
 * sizes of fields in these two formats.
 */
export function unpackWoff(packed: Buffer): Buffer {
  const tables = Array.from({ length: packed.readUInt16BE(12) }, (_, i) => {
    const entry = 44 + i * 20;
    const [offset, packedLength, length] = [4, 8, 12].map((at) => packed.readUInt32BE(entry + at)) as [
      number,
      number,
      number,
    ];
    const data = packed.subarray(offset, offset + packedLength);
    return {
      tag: packed.subarray(entry, entry + 4),
      checksum: packed.readUInt32BE(entry + 16),
      data: packedLength < length ? inflateSync(data) : data,
    };
  });
  const header = Buffer.alloc(12 + tables.length * 16);
  const power = Math.floor(Math.log2(tables.length));
  packed.copy(header, 0, 4, 8);
  header.writeUInt16BE(tables.length, 4);
  // Three numbers that help to search the list of tables.
  header.writeUInt16BE(2 ** power * 16, 6);
  header.writeUInt16BE(power, 8);
  header.writeUInt16BE((tables.length - 2 ** power) * 16, 10);
  const parts: Buffer[] = [header];
  let offset = header.length;
  for (const [i, { tag, checksum, data }] of tables.entries()) {
    const entry = 12 + i * 16;
    tag.copy(header, entry);
    header.writeUInt32BE(checksum, entry + 4);
    header.writeUInt32BE(offset, entry + 8);
    header.writeUInt32BE(data.length, entry + 12);
    const padding = (4 - (data.length % 4)) % 4;
    parts.push(data, Buffer.alloc(padding));
    offset += data.length + padding;
  }
  return Buffer.concat(parts);
}

/** Returns the files of the game's fonts in a form that the renderer can read. */
export function fontFiles(cache: string): string[] {
  const { resolve } = createRequire(import.meta.url);
  return files.map((name) => {
    const file = join(cache, `${name}.ttf`);
    if (!existsSync(file)) {
      const packed = readFileSync(resolve(`@fontsource/nunito/files/nunito-${name}-normal.woff`));
      writeAtomically(file, unpackWoff(packed));
    }
    return file;
  });
}
