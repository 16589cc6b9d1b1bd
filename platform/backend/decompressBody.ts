import { promisify } from 'node:util';
import { gunzip } from 'node:zlib';
import { BackendErrorCodes } from '#scripts/backend/BackendConstants';
import { refuse } from './Refusal';

const { INVALID_REQUEST_USER_DATA_ERROR_CODE } = BackendErrorCodes;
/** The last bytes of a gzip file tell its unpacked length. */
const LENGTH_BYTES = 4;
const TOO_LARGE = 413;

const unpackGzip = promisify(gunzip);

/**
 * Unpacks what a game has packed. A few bytes can hide gigabytes, so `pay` first charges the sender for the
 * unpacked length that the body claims, or refuses if the sender's limit is used up. Nothing beyond that
 * length is unpacked.
 */
export async function decompressBody(
  body: Buffer,
  maxLength: number,
  pay: (length: number) => void,
): Promise<Buffer> {
  const length = body.length > LENGTH_BYTES ? body.readUInt32LE(body.length - LENGTH_BYTES) : 0;
  if (length === 0) refuse(INVALID_REQUEST_USER_DATA_ERROR_CODE);
  if (length > maxLength) refuse(INVALID_REQUEST_USER_DATA_ERROR_CODE, TOO_LARGE);
  pay(length);
  return unpackGzip(body, { maxOutputLength: length }).catch(() =>
    refuse(INVALID_REQUEST_USER_DATA_ERROR_CODE),
  );
}
