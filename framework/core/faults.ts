type FaultListener = (fault: Error) => void;

const listeners = new Set<FaultListener>();

/** Calls the listener with every fault until the returned function is called. */
export const onFault = (listener: FaultListener) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/**
 * For code that catches so that the app can go on: a programming error is logged and reaches the crash reports.
 * Only an `Error` counts. A failed request rejects with a plain `Failure` record, which is ignored here.
 */
export const reportFault = (caught: unknown) => {
  if (!(caught instanceof Error)) return;
  console.error('Fault:', caught);
  for (const listener of listeners) {
    try {
      listener(caught);
    } catch {
      // Reporting a listener's own error would call that listener again.
    }
  }
};
