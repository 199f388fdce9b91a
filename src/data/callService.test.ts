import { callService } from './callService';

test.each([
  [true, 'java.net.UnknownHostException: Unable to resolve host "api.test"'],
  [true, 'java.net.ConnectException: Failed to connect to api.test/10.0.0.1:443'],
  [true, 'java.net.SocketTimeoutException: failed to connect to api.test/10.0.0.1 (port 443) after 15000ms'],
  [false, 'java.net.ProtocolException: java.io.IOException: unexpected end of stream'],
])('nothing has left the phone: %s where it hears of a %s', async (isUnsent, reason) => {
  global.fetch = () => Promise.reject(new Error(`fetch failed: ${reason}`));
  await expect(callService('https://api.test', { method: 'POST' })).rejects.toMatchObject({ isUnsent });
});
