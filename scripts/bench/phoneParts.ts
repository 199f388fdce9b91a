import { performance } from 'node:perf_hooks';
import { version } from 'react-native-nitro-modules/package.json';

/** Answers whatever is read of it, and whatever it is called for, with more of its kind. */
const anything = (): unknown => {
  const parts = new Map<string | symbol, unknown>([
    [Symbol.toPrimitive, () => 0],
    [Symbol.iterator, function* () {}],
  ]);
  return new Proxy(function () {}, {
    get(target, key) {
      if (key === 'then' || key === 'toJSON') return undefined;
      if (key === 'prototype') return target.prototype as object;
      if (!parts.has(key)) parts.set(key, anything());
      return parts.get(key);
    },
    set: (_, key, value) => Boolean(parts.set(key, value)),
    apply: anything,
    construct: anything as () => object,
  });
};

/** Named parts, and anything under all other names. */
const partsOf = (known: Record<string, unknown>) =>
  new Proxy(known, { get: (_, name) => (name in known ? known[name as string] : anything()) });

class Emitter {
  addListener = () => ({ remove() {} });
  removeAllListeners() {}
  emit() {}
}

/** The app greets, and wonders at this phone's colours. */
const quiet = { ...console, log() {}, warn() {}, error() {} };

const emptyStorage = { getString() {}, set() {}, remove() {}, addOnValueChangedListener() {} };

function runSoon(job: (isLate: boolean) => unknown) {
  setTimeout(() => {
    const rest = job(false);
    if (typeof rest === 'function') runSoon(rest as typeof job);
  });
}

/** What an Android phone gives the app's code to run on, as far as its first screen needs it. Nothing is drawn. */
export const phoneParts = (onText: (text: string) => void) => ({
  ...{ console: quiet, performance, TextEncoder, TextDecoder, queueMicrotask },
  ...{ setTimeout, clearTimeout, setInterval, clearInterval, setImmediate, clearImmediate },
  RN$Bridgeless: true,
  nativeModuleProxy: partsOf({}),
  __turboModuleProxy: (name: string) =>
    partsOf({ NativeMicrotasksCxx: { queueMicrotask }, NitroModules: { install() {} } })[name],
  nativeRuntimeScheduler: {
    unstable_scheduleCallback: (_priority: number, job: () => unknown) => runSoon(job),
    unstable_cancelCallback() {},
    unstable_shouldYield: () => false,
    unstable_requestPaint() {},
    unstable_now: () => performance.now(),
    unstable_getCurrentPriorityLevel: () => 3,
    unstable_ImmediatePriority: 1,
    unstable_UserBlockingPriority: 2,
    unstable_NormalPriority: 3,
  },
  nativeFabricUIManager: partsOf({
    createNode: (_tag: number, view: string, _root: number, { text }: { text?: string }) => {
      if (text) onText(text);
      return { view };
    },
    cloneNodeWithNewChildren: (node: object) => node,
    createChildSet: () => [],
    appendChild: (parent: object) => parent,
  }),
  NitroModulesProxy: {
    version,
    hasHybridObject: () => true,
    createHybridObject: () => partsOf({ createMMKV: () => emptyStorage }),
  },
  expo: {
    ...{ EventEmitter: Emitter, NativeModule: Emitter, SharedObject: Emitter, SharedRef: Emitter },
    modules: partsOf({ ExponentConstants: { manifest: {} }, ExpoUpdates: new Emitter() }),
    getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
  },
});
