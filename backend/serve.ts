/** Runs the local back end by itself, for `npm start`, which starts it anew whenever its code changes. */
import { startBackend } from './startBackend';

startBackend({
  port: Number(process.env.BACKEND_PORT) || 4000,
  host: process.env.BACKEND_HOST,
  url: process.env.BACKEND_URL,
  sessionKey: process.env.BACKEND_SESSION_KEY,
  awkward: Number(process.env.BACKEND_AWKWARD),
}).catch((error: unknown) => {
  console.error(error);
  process.exitCode = 1;
});
