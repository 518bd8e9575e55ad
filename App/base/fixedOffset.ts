import type { ConfigType, Dayjs, PluginFunc, QUnitType } from 'dayjs';

const MINUTE = 60_000;

interface Inside extends Dayjs {
  /** The time that the date shows, as if it were UTC. */
  $d: Date;
  /** What is counted from the date inherits this. Missing while a text is being read. */
  $x?: { ahead?: number };
}

/**
 * Replaces the date package's `utcOffset`, which counts on the device's clock: where summer time begins that night, an
 * hour is missing there, and a booking would start an hour late. Here a date has a clock so many minutes ahead of UTC.
 */
export const fixedOffset: PluginFunc = (_, { prototype }, dayjs) => {
  const { diff } = prototype;
  const offsetOfDevice: () => number = prototype.utcOffset;

  const methods: ThisType<Inside> = {
    /** With `keepsHours` the date shows the same hours as before, and means another instant. */
    utcOffset(ahead?: number, keepsHours?: boolean) {
      if (ahead === undefined) return this.$x?.ahead ?? offsetOfDevice.call(this);
      const shown = keepsHours ? this.utc(true) : this.utc().add(ahead, 'minute');
      return Object.assign(shown, { $x: { ahead } });
    },
    valueOf() {
      return this.$d.getTime() - (this.$x?.ahead ?? 0) * MINUTE;
    },
    /** The package asks for 's' where it goes on counting with the time that is shown. */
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
