import type { AddressPort } from './address/types';
import type { AlertPort } from './alert/types';
import type { AnalyticsPort } from './analytics/types';
import type { AppConfigPort } from './appConfig/types';
import type { AppleButtonPort } from './appleButton/types';
import type { AppStatePort } from './appState/types';
import type { AttributionPort } from './attribution/types';
import type { BackButtonPort } from './backButton/types';
import type { CipherPort } from './cipher/types';
import type { CodeScannerPort } from './codeScanner/types';
import type { CookiesPort } from './cookies/types';
import type { DevicePort } from './device/types';
import type { EngagementPort } from './engagement/types';
import type { FilesPort } from './files/types';
import type { FontsPort } from './fonts/types';
import type { HttpPort } from './http/types';
import type { HuaweiPort } from './huawei/types';
import type { ImagePort } from './image/types';
import type { LinksPort } from './links/types';
import type { LocalePort } from './locale/types';
import type { LocationPort } from './location/types';
import type { LongListPort } from './longList/types';
import type { MapPort } from './map/types';
import type { ModalPort } from './modal/types';
import type { NetworkPort } from './network/types';
import type { OtherTabsPort } from './otherTabs/types';
import type { PageHeadingPort } from './pageHeading/types';
import type { PdfViewPort } from './pdfView/types';
import type { PullToRefreshPort } from './pullToRefresh/types';
import type { PushPort } from './push/types';
import type { ScreenHistoryPort } from './screenHistory/types';
import type { SharingPort } from './sharing/types';
import type { SocialLoginPort } from './socialLogin/types';
import type { SocketPort } from './socket/types';
import type { StoragePort } from './storage/types';
import type { SupportChatPort } from './supportChat/types';
import type { TapsPort } from './taps/types';
import type { TrackingPort } from './tracking/types';
import type { UpdatesPort } from './updates/types';
import type { VideoPort } from './video/types';
import type { WebFramePort } from './webFrame/types';

/** Fails to compile when a form leaves out, or changes, something that its contract names. */
type Forms<Port, All extends Port[]> = All;

/** Features are compiled against the browser's forms only: without this list a phone could lack what they call. */
export type Checked = [
  Forms<AddressPort, [typeof import('./address/index'), typeof import('./address/index.native')]>,
  Forms<
    AlertPort,
    [
      typeof import('./alert/index'),
      typeof import('./alert/index.android'),
      typeof import('./alert/index.ios'),
    ]
  >,
  Forms<AnalyticsPort, [typeof import('./analytics/index'), typeof import('./analytics/index.native')]>,
  Forms<AppConfigPort, [typeof import('./appConfig/index'), typeof import('./appConfig/index.native')]>,
  Forms<AppleButtonPort, [typeof import('./appleButton/index'), typeof import('./appleButton/index.native')]>,
  Forms<AppStatePort, [typeof import('./appState/index')]>,
  Forms<AttributionPort, [typeof import('./attribution/index'), typeof import('./attribution/index.native')]>,
  Forms<BackButtonPort, [typeof import('./backButton/index'), typeof import('./backButton/index.native')]>,
  Forms<CipherPort, [typeof import('./cipher/index'), typeof import('./cipher/index.native')]>,
  Forms<CodeScannerPort, [typeof import('./codeScanner/index'), typeof import('./codeScanner/index.native')]>,
  Forms<CookiesPort, [typeof import('./cookies/index'), typeof import('./cookies/index.native')]>,
  Forms<DevicePort, [typeof import('./device/index'), typeof import('./device/index.native')]>,
  Forms<EngagementPort, [typeof import('./engagement/index'), typeof import('./engagement/index.native')]>,
  Forms<FilesPort, [typeof import('./files/index'), typeof import('./files/index.native')]>,
  Forms<FontsPort, [typeof import('./fonts/index'), typeof import('./fonts/index.native')]>,
  Forms<HttpPort, [typeof import('./http/index')]>,
  Forms<HuaweiPort, [typeof import('./huawei/index'), typeof import('./huawei/index.native')]>,
  Forms<ImagePort, [typeof import('./image/index'), typeof import('./image/index.native')]>,
  Forms<LinksPort, [typeof import('./links/index'), typeof import('./links/index.native')]>,
  Forms<LocalePort, [typeof import('./locale/index'), typeof import('./locale/index.native')]>,
  Forms<LocationPort, [typeof import('./location/index'), typeof import('./location/index.native')]>,
  Forms<LongListPort, [typeof import('./longList/index'), typeof import('./longList/index.native')]>,
  Forms<MapPort, [typeof import('./map/index'), typeof import('./map/index.native')]>,
  Forms<
    ModalPort,
    [
      typeof import('./modal/index'),
      typeof import('./modal/index.android'),
      typeof import('./modal/index.ios'),
    ]
  >,
  Forms<NetworkPort, [typeof import('./network/index'), typeof import('./network/index.native')]>,
  Forms<OtherTabsPort, [typeof import('./otherTabs/index'), typeof import('./otherTabs/index.native')]>,
  Forms<PageHeadingPort, [typeof import('./pageHeading/index'), typeof import('./pageHeading/index.native')]>,
  Forms<PdfViewPort, [typeof import('./pdfView/index'), typeof import('./pdfView/index.native')]>,
  Forms<
    PullToRefreshPort,
    [typeof import('./pullToRefresh/index'), typeof import('./pullToRefresh/index.native')]
  >,
  Forms<PushPort, [typeof import('./push/index'), typeof import('./push/index.native')]>,
  Forms<
    ScreenHistoryPort,
    [typeof import('./screenHistory/index'), typeof import('./screenHistory/index.native')]
  >,
  Forms<SharingPort, [typeof import('./sharing/index'), typeof import('./sharing/index.native')]>,
  Forms<SocialLoginPort, [typeof import('./socialLogin/index'), typeof import('./socialLogin/index.native')]>,
  Forms<SocketPort, [typeof import('./socket/index'), typeof import('./socket/index.native')]>,
  Forms<StoragePort, [typeof import('./storage/index'), typeof import('./storage/index.native')]>,
  Forms<SupportChatPort, [typeof import('./supportChat/index'), typeof import('./supportChat/index.native')]>,
  Forms<TapsPort, [typeof import('./taps/index'), typeof import('./taps/index.native')]>,
  Forms<TrackingPort, [typeof import('./tracking/index'), typeof import('./tracking/index.native')]>,
  Forms<UpdatesPort, [typeof import('./updates/index'), typeof import('./updates/index.native')]>,
  Forms<VideoPort, [typeof import('./video/index'), typeof import('./video/index.native')]>,
  Forms<WebFramePort, [typeof import('./webFrame/index'), typeof import('./webFrame/index.native')]>,
];
