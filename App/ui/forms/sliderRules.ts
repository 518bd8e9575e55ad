export interface SliderRange {
  minimumValue: number;
  maximumValue: number;
  step: number;
}

const clamp = (value: number, low: number, high: number) => Math.min(Math.max(value, low), high);

function roundToStep(value: number, { minimumValue, maximumValue, step }: SliderRange): number {
  const steps = Math.round((value - minimumValue) / step);
  return clamp(minimumValue + steps * step, minimumValue, maximumValue);
}

/** The values after a thumb was moved: on a step, and at least one step away from the other thumb. */
export function moveThumb(
  values: readonly number[],
  thumb: number,
  to: number,
  range: SliderRange,
): number[] {
  const { minimumValue, maximumValue, step } = range;
  const low = thumb === 1 ? (values[0] ?? minimumValue) + step : minimumValue;
  const high = thumb === 0 && values[1] !== undefined ? values[1] - step : maximumValue;
  return values.map((value, index) => (index === thumb ? clamp(roundToStep(to, range), low, high) : value));
}

/** The thumb that a press means. Where both stand in one place, it is the one that can move towards the press. */
export function nearestThumb(values: readonly number[], to: number): number {
  const [low = 0, high] = values;
  if (high === undefined) return 0;
  return Math.abs(to - low) < Math.abs(to - high) || (to < low && to < high) ? 0 : 1;
}
