import { RemoveButton } from 'App/ui/buttons/RemoveButton';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';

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
