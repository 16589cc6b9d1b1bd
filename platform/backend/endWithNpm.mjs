// Loaded first by `npm start`, `npm test` and `npm run dev`, `play` and `backend`. When npm is ended, it ends only the
// shell in between. This process must end, too: even a backend that still starts would keep the port from the next one.
const starter = process.ppid;
setInterval(() => process.ppid === starter || process.kill(process.pid), 1000).unref();
