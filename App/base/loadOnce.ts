/**
 * For code that several places ask for. In a browser it comes in several files: whoever asked again while only some of them
 * have come would be given code that fails when it is drawn. So all share one loading. After a failure, the next one tries anew.
 */
export function loadOnce<T>(load: () => Promise<T>): () => Promise<T> {
  let loading: Promise<T> | undefined;
  return () => {
    loading ??= load().catch((error) => {
      loading = undefined;
      throw error;
    });
    return loading;
  };
}
