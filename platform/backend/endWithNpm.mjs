// Loaded first by `npm start`, `npm run dev` and `npm run backend`. When npm is ended, it ends only the shell in
// between. The backend must end, too, even while it still starts, as it would keep the port from the next one.
const shell = process.ppid;
setInterval(() => process.ppid === shell || process.kill(process.pid), 1000).unref();
