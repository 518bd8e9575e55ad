export type JobQueue = <T>(job: () => Promise<T>) => Promise<T>;

/** Runs jobs one after the other, in the order in which they were given. One that fails holds up none of the others. */
export function jobQueue(): JobQueue {
  let last: Promise<unknown> = Promise.resolve();
  return (job) => {
    const next = last.then(job);
    last = next.catch(() => undefined);
    return next;
  };
}
