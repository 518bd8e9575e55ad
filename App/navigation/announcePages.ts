import { announcePage } from 'App/platform/pageHeading';
import { navigationRef } from './openRoute';

/** Lets people who don't see the page know that another one has come into view. Answers with the function that ends it. */
export function announcePages(): () => void {
  let last: ReturnType<typeof navigationRef.getCurrentRoute>;
  const announce = () => {
    const page = navigationRef.getCurrentRoute();
    // A link may show another car on the same page.
    if (page?.key === last?.key && page?.params === last?.params) return;
    last = page;
    const options: { title?: string } | undefined = navigationRef.getCurrentOptions();
    announcePage(options?.title);
  };
  announce();
  return navigationRef.addListener('state', announce);
}
