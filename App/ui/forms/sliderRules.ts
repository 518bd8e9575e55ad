export interface SliderRange {
  minimumValue: number;
  maximumValue: number;
  step: number;
}

const between = (value: number, low: number, high: number) => Math.min(Math.max(value, low), high);

export function onStep(value: number, { minimumValue, maximumValue, step }: SliderRange): number {
  const steps = Math.round((value - minimumValue) / step);
  return between(minimumValue + steps * step, minimumValue, maximumValue);
}

/** One thumb goes to the nearest step; two stay a step apart. */
export function movedThumb(
  values: readonly number[],
  thumb: number,
  to: number,
  range: SliderRange,
): number[] {
  const { minimumValue, maximumValue, step } = range;
  const low = thumb === 1 ? (values[0] ?? minimumValue) + step : minimumValue;
  const high = thumb === 0 && values[1] !== undefined ? values[1] - step : maximumValue;
  return values.map((value, index) => (index === thumb ? between(onStep(to, range), low, high) : value));
}

/** Of two thumbs in one place the one that can still move is meant. */
export function nearestThumb(values: readonly number[], to: number): number {
  const [low = 0, high] = values;
  if (high === undefined) return 0;
  return Math.abs(to - low) < Math.abs(to - high) || (to < low && to < high) ? 0 : 1;
}
