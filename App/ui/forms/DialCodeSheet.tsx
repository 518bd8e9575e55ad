/*
 * Fills a ListSheet with the countries' dial codes. Rows are told apart by `code`, since countries
 * can share a dial code, as the United States and Canada share +1.
 */
import { AppText } from '../text/AppText';
import { COUNTRY_DIAL_CODES, type DialCode } from './dialCodes';
import { ListSheet } from './ListSheet';

interface DialCodeSheetProps {
  visible: boolean;
  label: string;
  onClose: () => void;
  onChoose: (code: DialCode) => void;
}

export const DialCodeSheet = (props: DialCodeSheetProps) => (
  <ListSheet {...props} rows={COUNTRY_DIAL_CODES} keyOf={({ code }) => code}>
    {({ name, dial_code }) => (
      <>
        <AppText shrink>{name}</AppText>
        <AppText>{dial_code}</AppText>
      </>
    )}
  </ListSheet>
);
