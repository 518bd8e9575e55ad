import { type ReactNode, useState } from 'react';
import { type HorizontalTab, HorizontalTabs } from './HorizontalTabs';
import { SlidePager } from './SlidePager';

interface TabbedPagesProps {
  tabs: readonly (HorizontalTab & { page: ReactNode })[];
  hideCount?: boolean;
  /** Key of the tab that is open at first, in place of the first one. */
  firstKey?: string;
}

/** Pages side by side. A press on a tab or a swipe turns to another. */
export function TabbedPages({ tabs, hideCount, firstKey }: TabbedPagesProps) {
  const positionOf = (wanted?: string) => tabs.findIndex(({ key }) => key === wanted);
  const [index, setIndex] = useState(() => Math.max(0, positionOf(firstKey)));
  return (
    <>
      <HorizontalTabs
        tabs={tabs}
        selectedKey={tabs[index]?.key}
        onTabPress={(key) => setIndex(positionOf(key))}
        hideCount={hideCount}
      />
      <SlidePager index={index} onIndexChanged={setIndex}>
        {tabs.map(({ page }) => page)}
      </SlidePager>
    </>
  );
}
