// Loaded first by `npm start`, `npm test`, `npm run dev` and `npm run backend`. When npm is ended, it ends only the
// shell in between. This process must end, too: even a backend that still starts would keep the port from the next one.
const starter = process.ppid;
setInterval(() => process.ppid === starter || process.kill(process.pid), 1000).unref();
