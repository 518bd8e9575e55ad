/*
 * Checks that a position from the browser arrives as an object with fields of its own.
 */
import { setAnswer } from 'App/platform/standIn';
import { currentPosition } from '.';

/** Like the browser's, it has getters in place of fields. */
class BrowserCoords {
  /**
   * Getters live on the prototype, so spreading an instance copies nothing.
   */
  get latitude() {
    return 3.1;
  }
  get longitude() {
    return 101.7;
  }
}

test('the browser’s position can be copied and sent', async () => {
  setAnswer('position', 'browser');
  const geolocation = {
    getCurrentPosition: (found: (position: object) => void) => found({ coords: new BrowserCoords() }),
  };
  Object.defineProperty(navigator, 'geolocation', { configurable: true, value: geolocation });
  const position = await currentPosition('high');
  // The spread takes own fields only: had the browser's object been passed on, this would compare
  // an empty one.
  expect({ ...position?.coords }).toMatchObject({ latitude: 3.1, longitude: 101.7 });
});
