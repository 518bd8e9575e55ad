/*
 * Shows a banner with a way to the store page when the settings name a version above the running
 * one. The closed version is kept in component state, so a new mount shows it again.
 */
import { APP_INFO } from 'App/base/appInfo';
import { compare } from 'App/base/compareVersions';
import { openStorePage } from 'App/context/openStorePage';
import { useAppSelector } from 'App/state';
import { Images } from 'App/ui/theme/images';
import { useState } from 'react';
import { animateLeaving, BannerCard } from './BannerCard';

/** Tells of a newer version; once closed, only of the one after it. */
export function VersionBanner() {
  const latest = useAppSelector(({ setting }) => setting.list?.latestAppVersion);
  const [closed, setClosed] = useState<string>();
  // Until the settings are loaded both values are undefined and thus equal, so nothing is
  // compared.
  if (latest === closed || !compare(latest, APP_INFO.VERSION, '>')) return null;
  const close = () => {
    animateLeaving();
    setClosed(latest);
  };
  return (
    <BannerCard
      picture={Images.update}
      text="version_banner_title"
      button="version_banner_update_btn"
      onPress={openStorePage}
      onClose={close}
    />
  );
}
