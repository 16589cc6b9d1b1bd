// Loaded into a program that was started with a channel: it ends with its starter, even a killed one.
process.once('disconnect', () => process.exit());
