import type { ConfigType, Dayjs, PluginFunc, QUnitType } from 'dayjs';

const MINUTE = 60_000;

/** A date as the package has it inside. */
interface InnerDate extends Dayjs {
  /** The time that the date shows, as if it were UTC. */
  $d: Date;
  /** Handed on to all dates that are counted from this one. Missing while a text is being read. */
  $x?: { ahead?: number };
}

/**
 * Gives dates a clock that is a fixed number of minutes ahead of UTC. It replaces the date package's own `utcOffset`,
 * which counts on the device's clock: in the night when summer time begins there, a booking would start an hour late.
 */
export const fixedOffset: PluginFunc = (_, { prototype }, dayjs) => {
  const { diff } = prototype;
  const offsetOfDevice: () => number = prototype.utcOffset;

  const methods: ThisType<InnerDate> = {
    /** With `keepsHours` the date shows the same hours as before, and means another instant. */
    utcOffset(ahead?: number, keepsHours?: boolean) {
      if (ahead === undefined) return this.$x?.ahead ?? offsetOfDevice.call(this);
      const shown = keepsHours ? this.utc(true) : this.utc().add(ahead, 'minute');
      return Object.assign(shown, { $x: { ahead } });
    },
    valueOf() {
      return this.$d.getTime() - (this.$x?.ahead ?? 0) * MINUTE;
    },
    /** The package passes 's' when it goes on counting with the time that is shown. */
    toDate(kind?: 's') {
      return new Date(kind === 's' ? this.$d : this.valueOf());
    },
    diff(other: ConfigType, unit?: QUnitType, withFraction?: boolean) {
      const ahead = this.$x?.ahead;
      const that = ahead === undefined ? other : dayjs(other).utcOffset(ahead);
      return diff.call(this, that, unit, withFraction);
    },
  };
  Object.assign(prototype, methods);
};
