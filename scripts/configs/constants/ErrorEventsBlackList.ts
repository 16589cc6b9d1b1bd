// Errors of browsers and portals, not of the game, which aren't sent to the statistics.

export const BY_NAME: readonly string[] = ['Script error.', 'resolveAfterPromiseResolved'];

export const BY_MESSAGE: readonly string[] = [
  'WebGLRenderingContext',
  'Request failed to be processed',
  'User cancelled the order',
  'An internal error happened when processing this request',
  'User refused',
  'A network error has occurred',
  'The buffer passed to decodeAudioData contains invalid content which cannot be decoded successfully.',
  'User cancelled payment',
  'No purchase',
  'Transaction timed out due to inactivity.',
  'Operation is not supported',
  'User refreshed the page',
  'Cannot redefine property: googletag',
  'User did not give',
  'The document is not fully active.',
  'Failed to fetch',
  'Load failed',
  'object Object',
  'NetworkError when attempting to fetch resource.',
  'NS_ERROR_ABORT',
  'The player dismissed the dialog',
  'resolveAfterPromiseResolved',
];
