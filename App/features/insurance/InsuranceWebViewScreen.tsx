/*
 * Shows one address inside the app, as a PDF or as a web page, under a translated title. The
 * address is checked before a viewer is first mounted. A viewer that reports an error gives way to
 * the failure page, whose retry runs the same check again.
 */
import { settings } from 'App/base/settings';
import { useT } from 'App/base/translations/Translator';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { PdfView } from 'App/platform/pdfView';
import { WebFrame } from 'App/platform/webFrame';
import { LoadFailure } from 'App/ui/pages/LoadFailure';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { TitledPage } from 'App/ui/pages/TitledPage';
import { useState } from 'react';
import type { DocumentParams } from './params';

/** Cover notes come from outside. A "javascript:" address would run inside the app. */
const isSafe = (url: string) =>
  /^https:\/\//i.test(url) || (settings.MODE === 'LOCAL' && /^http:\/\//i.test(url));

/** Shows the insurer's terms, its answers to questions, or a policy's cover note. */
export default function InsuranceWebViewScreen({ route: { params } }: ScreenProps<DocumentParams>) {
  const { type, title, url } = params;
  const t = useT();
  // An address that isSafe turns down starts out as failed, so the first render already shows
  // LoadFailure, and a retry leaves it there. For an accepted address the retry clears the flag,
  // which mounts the viewer afresh.
  const [isFailed, setFailed] = useState(!isSafe(url));
  const frame = {
    title: t(title),
    loadingView: <LoadingIndicator />,
    onError: () => setFailed(true),
  };
  return (
    <TitledPage title={title}>
      {isFailed ? (
        <LoadFailure onRetry={() => setFailed(!isSafe(url))} />
      ) : type === 'pdf' ? (
        <PdfView uri={url} openText={t('insurance_view_cover_note')} {...frame} />
      ) : (
        <WebFrame source={{ uri: url }} {...frame} />
      )}
    </TitledPage>
  );
}
