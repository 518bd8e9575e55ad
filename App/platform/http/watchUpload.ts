/** Bytes a millisecond of the slowest line that a photo should get through on. */
const SLOWEST_LINE = 20;

/**
 * Calls `onSilence` once nothing has moved for `patience` milliseconds. Systems report as sent what still waits in their
 * buffers, often a whole photo at once: it gets the time that it takes on the slowest line. Time counts in steps, which
 * stand still with the app: after a call in the middle, the upload may go on.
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
