// Loaded into a child process that has an IPC channel to its parent. The channel closes when the parent ends,
// even if that was killed, and the child then ends, too.
process.once('disconnect', () => process.exit());
