// Loaded into a program that was started with a channel: it ends with its starter, even if that one was killed.
process.once('disconnect', () => process.exit());
