import { AppText } from 'App/ui/AppText';
import { PictureView } from 'App/ui/Picture';
import { RemoveButton } from 'App/ui/RemoveButton';

interface RefusedShotProps {
  /** Where there are several, it tells them apart. */
  uri?: string;
  /** The service's words for not taking it. */
  reason: string;
  onRemove: () => void;
}

/** To send it again would not help: its guest decides what becomes of it. */
export const RefusedShot = ({ uri, reason, onRemove }: RefusedShotProps) => (
  <>
    <AppText tKey="shot_refused" value={{ value: reason }} caption error />
    {uri && <PictureView picture={uri} width={96} height={96} />}
    <RemoveButton isOnPage onRemove={onRemove} />
  </>
);
