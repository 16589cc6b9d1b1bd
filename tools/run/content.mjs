/** Tells a program that was started with a channel whether the pictures are there, once that is known. */
export function tellOfContent(child, content) {
  const tell = (isThere) => child.connected && child.send(isThere);
  content.then(
    () => tell(true),
    () => tell(false),
  );
}

/**
 * Resolves when the program that started this one has drawn the pictures. Fails if they can't be made.
 * Resolves at once if this program was started without a channel, as it then has to draw them itself.
 */
export function contentOfStarter() {
  const content = new Promise((resolve, reject) => {
    if (!process.connected) return resolve();
    const giveUp = () => reject(new Error('The pictures could not be made'));
    process.once('disconnect', giveUp);
    process.once('message', (isThere) => {
      process.off('disconnect', giveUp);
      // Closes the channel, which keeps the process alive, once an earlier message has been delivered.
      setImmediate(() => process.disconnect());
      if (isThere) resolve();
      else giveUp();
    });
  });
  // The caller may still be busy with something else when this fails.
  content.catch(() => {});
  return content;
}
