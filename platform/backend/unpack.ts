import { promisify } from 'node:util';
import { gunzip } from 'node:zlib';
import { BackendErrorCodes } from '#scripts/backend/BackendConstants';
import { refuse } from './Refusal';

const { INVALID_REQUEST_USER_DATA_ERROR_CODE } = BackendErrorCodes;
/** At the end stands how long the rest was. */
const LENGTH_BYTES = 4;
const TOO_LARGE = 413;

const unpackGzip = promisify(gunzip);

/**
 * What a game has packed. A few bytes can hide gigabytes: the length they name is paid for before anything is unpacked,
 * and no more than that ever is.
 */
export async function unpack(body: Buffer, most: number, pay: (length: number) => void): Promise<Buffer> {
  const length = body.length > LENGTH_BYTES ? body.readUInt32LE(body.length - LENGTH_BYTES) : 0;
  if (length === 0) refuse(INVALID_REQUEST_USER_DATA_ERROR_CODE);
  if (length > most) refuse(INVALID_REQUEST_USER_DATA_ERROR_CODE, TOO_LARGE);
  pay(length);
  return unpackGzip(body, { maxOutputLength: length }).catch(() =>
    refuse(INVALID_REQUEST_USER_DATA_ERROR_CODE),
  );
}
