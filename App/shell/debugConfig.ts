/** Switches for development; all are off in what is shipped. */
export const DebugConfig = {
  /** Lists are filled from sample data, without a back end. All other operations are missing then. */
  useFixtures: false,
};
