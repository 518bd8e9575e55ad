/** Bytes a millisecond on the slowest line on which a photo should still arrive. */
const SLOWEST_LINE = 20;

/**
 * Calls `onSilence` when an upload has made no progress for `patience` milliseconds. Systems also report those bytes
 * as sent that still wait in their buffers, often a whole photo at once. So these get the time that they take on the
 * slowest line. A timer counts, which stops while the app is in the background: after a phone call the upload may go
 * on.
 */
export function watchUpload(
  upload: Pick<XMLHttpRequestUpload, 'onprogress'>,
  patience: number,
  onSilence: () => void,
): () => void {
  const step = patience / 15;
  let now = 0;
  let end = patience;
  upload.onprogress = ({ loaded }) => {
    end = Math.max(now, loaded / SLOWEST_LINE) + patience;
  };
  const timer = setInterval(() => {
    now += step;
    if (now >= end) onSilence();
  }, step);
  return () => clearInterval(timer);
}
