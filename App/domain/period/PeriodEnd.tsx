import { parseLocal } from 'App/base/time';
import { AppText } from 'App/ui/text/AppText';
import { View } from 'react-native';
import { DateTimeModalStyles } from './DateTimeModalStyles';

interface PeriodEndProps {
  /** "YYYY-MM-DD" */
  day: string | null;
  time: string | null;
  /** Translation key, shown while no day is chosen. */
  label: string;
}

/** One end of a period in the making. */
export const PeriodEnd = ({ day, time, label }: PeriodEndProps) => (
  <View>
    {day ? (
      <AppText bold dark>
        {parseLocal(day, 'YYYY-MM-DD')?.format('ddd, DD MMM')}
      </AppText>
    ) : (
      <AppText tKey={label} lighter />
    )}
    <AppText caption style={DateTimeModalStyles.outputTime}>
      {time}
    </AppText>
  </View>
);
