import { LoadingIndicator } from 'App/ui/LoadingIndicator';

/** Takes a button's place, and its height, while the form is on its way. */
export const SendingIndicator = ({ height = 60 }: { height?: number }) => (
  <LoadingIndicator type="small" style={{ flexGrow: 0, flexBasis: height }} />
);
