/** Switches for development; all are off in what is shipped. */
export const DebugConfig = {
  /** A few lists are filled from sample data; all other operations still ask the back end. */
  useFixtures: false,
};
