/*
 * Shows a calendar in a window and hands back one confirmed day as text. The outer component only
 * sets up the window, while the inner one holds the choice as a draft. Pressing a day changes just
 * that draft; the caller hears of it when the button is pressed, and closing from the header drops
 * it. Today needs its own handling, because it can be closed for booking while still being the
 * calendar's first day.
 */
import { local } from 'App/base/time';
import type { TextKey } from 'App/base/translations/en';
import { useT } from 'App/base/translations/Translator';
import { MonthCalendar } from 'App/ui/dates/MonthCalendar';
import { FormButton } from 'App/ui/forms/FormButton';
import { HeaderBar } from 'App/ui/pages/HeaderBar';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { Modal } from 'App/ui/windows/Modal';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isTodayClosed } from './startRules';

interface DayPickerModalProps {
  /** An instant. Its day is the chosen one when the window opens. */
  startDate: string;
  showDateModal: boolean;
  /** Called to close the window. */
  setDateModalVisibility: () => void;
  /** Called with the confirmed day, "YYYY-MM-DD". */
  callBack: (day: string) => void;
  /** Translation key. */
  btnText: TextKey;
}

/**
 * The last day the calendar offers, in the same "YYYY-MM-DD" form as the other days here.
 */
const LAST_DAY = '2040-07-03';

const CHOSEN = {
  selected: true,
  customStyles: {
    container: { backgroundColor: Colors.primary, borderRadius: 22 },
    text: { color: Colors.snow },
  },
};

/** The window in which one day is chosen. */
export function DayPickerModal(props: DayPickerModalProps) {
  const t = useT();
  return (
    <Modal
      visible={props.showDateModal}
      hideModal={props.setDateModalVisibility}
      label={t('wm_pickup_date')}
      panelStyle={styles.panel}
    >
      <DayPicker {...props} />
    </Modal>
  );
}

function DayPicker({ startDate, setDateModalVisibility, callBack, btnText }: DayPickerModalProps) {
  const { top, bottom } = useSafeAreaInsets();
  // The instant is turned into a local calendar day, so one late in the evening in UTC may give
  // the next day. It is read only on mount; a later change of startDate does not move the draft.
  const [day, setDay] = useState(local(startDate).format('YYYY-MM-DD'));
  // The moment is taken once, so that today and isOver stay in step with each other even if the
  // window is open past midnight.
  const [opened] = useState(() => local());
  const today = opened.format('YYYY-MM-DD');
  const isOver = isTodayClosed(opened);
  const confirm = () => {
    callBack(day);
    setDateModalVisibility();
  };
  // In markedDates the chosen day comes last and replaces an entry under the same key. When the
  // chosen day is a closed today, it must therefore carry disabled again, and the button is held
  // back by the same test.
  return (
    <View style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}>
      <HeaderBar
        leftIcon={Images.iconHeaderClose}
        leftAction={setDateModalVisibility}
        title="wm_pickup_date"
      />
      <ScrollView contentContainerStyle={styles.calendar}>
        <MonthCalendar
          current={day}
          minDate={today}
          maxDate={LAST_DAY}
          markedDates={{
            ...(isOver && { [today]: { disabled: true } }),
            [day]: { ...CHOSEN, disabled: isOver && day === today },
          }}
          onDayPress={setDay}
        />
      </ScrollView>
      <View style={styles.button}>
        <FormButton title={btnText} isValid={!(isOver && day === today)} onPress={confirm} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { flex: 1 },
  page: { flex: 1, backgroundColor: Colors.snow },
  calendar: { padding: Metrics.section },
  button: { padding: Metrics.section },
});
