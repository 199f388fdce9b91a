/** Makes it another day for the app and its back end. Timers run on as ever, so both can still talk. */
export function setToday(time: string) {
  jest.useFakeTimers({
    now: new Date(time),
    doNotFake: [
      'cancelAnimationFrame',
      'clearImmediate',
      'clearInterval',
      'clearTimeout',
      'hrtime',
      'nextTick',
      'performance',
      'queueMicrotask',
      'requestAnimationFrame',
      'setImmediate',
      'setInterval',
      'setTimeout',
    ],
  });
}
