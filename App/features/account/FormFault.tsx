import { AppText } from 'App/ui/text/AppText';
import { Metrics } from 'App/ui/theme/Metrics';

/** Above a form: why the back end has refused it. */
export const FormFault = ({ text }: { text: string | undefined }) =>
  text ? (
    <AppText error accessibilityLiveRegion="assertive" style={{ marginBottom: Metrics.section }}>
      {text}
    </AppText>
  ) : null;
