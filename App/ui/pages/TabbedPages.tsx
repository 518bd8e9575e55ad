import { type ReactNode, useState } from 'react';
import { type HorizontalTab, HorizontalTabs } from './HorizontalTabs';
import { SlidePager } from './SlidePager';

interface TabbedPagesProps {
  tabs: readonly (HorizontalTab & { page: ReactNode })[];
  hideCount?: boolean;
}

/** Pages side by side. A press on a tab or a swipe turns to another. */
export function TabbedPages({ tabs, hideCount }: TabbedPagesProps) {
  const [index, setIndex] = useState(0);
  return (
    <>
      <HorizontalTabs
        tabs={tabs}
        selectedKey={tabs[index]?.key}
        onTabPress={(key) => setIndex(tabs.findIndex((tab) => tab.key === key))}
        hideCount={hideCount}
      />
      <SlidePager index={index} onIndexChanged={setIndex}>
        {tabs.map(({ page }) => page)}
      </SlidePager>
    </>
  );
}
