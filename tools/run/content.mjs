/** Tells a program that was started with a channel whether the pictures are there, as soon as that is known. */
export function tellOfContent(child, content) {
  const tell = (isThere) => child.connected && child.send(isThere);
  content.then(
    () => tell(true),
    () => tell(false),
  );
}

/** Whoever has started this program may still be drawing pictures, and says when they are there, or that none will be. */
export function contentOfStarter() {
  const content = new Promise((resolve, reject) => {
    if (!process.connected) return resolve();
    const giveUp = () => reject(new Error('The pictures will not come'));
    process.once('disconnect', giveUp);
    process.once('message', (isThere) => {
      process.off('disconnect', giveUp);
      // Or this process would never end. A word that came before this listener is still being handed over.
      setImmediate(() => process.disconnect());
      if (isThere) resolve();
      else giveUp();
    });
  });
  // Whoever has asked may still be busy with something else.
  content.catch(() => {});
  return content;
}
