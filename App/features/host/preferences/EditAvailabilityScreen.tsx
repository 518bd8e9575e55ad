import { useT } from 'App/base/translations/Translator';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { useSubmit } from 'App/requests/useSubmit';
import type { HostListing } from 'App/services/records';
import { Button } from 'App/ui/buttons/Button';
import { HeaderBar } from 'App/ui/pages/HeaderBar';
import { useGoBack } from 'App/ui/pages/useGoBack';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { ConfirmDialog } from 'App/ui/windows/ConfirmDialog';
import { tellNextScreen } from 'App/ui/windows/flashMessage';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { OwnListingParams } from '../params';
import { useChangeListing, useOwnListing } from '../useOwnListing';
import { changeDays, type DayChanges, type DaySelection, daysOf, daysToSave, tapDay } from './dayEdit';
import { HostAvailabilityCalendar } from './HostAvailabilityCalendar';

/** Lets the host offer the car on more days, or on fewer. */
export default function EditAvailabilityScreen({ route: { params } }: ScreenProps<OwnListingParams>) {
  const car = useOwnListing(params.uuid);
  return car ? <DayEditor car={car} /> : null;
}

function useDayEditor(car: HostListing) {
  const t = useT();
  const goBack = useGoBack();
  const changeListing = useChangeListing(car.uuid);
  const [changes, setChanges] = useState<DayChanges>({});
  const [selection, setSelection] = useState<DaySelection>({});
  const [isRefused, setRefused] = useState(false);
  const days = daysOf(car, changes);
  const change = (isOffered: boolean) => {
    const next = changeDays(changes, selection, isOffered, days.booked);
    setSelection({});
    if (next === 'booked') setRefused(true);
    else setChanges(next);
  };
  const nothing = () => undefined;
  const { isSending, submit } = useSubmit({
    send: () => changeListing((now) => ({ availability: daysToSave(daysOf(now, changes)) })),
    onDone: () => {
      tellNextScreen(t('updated_successfully'), 'success');
      goBack?.();
    },
    // `changeListing` has said it. The marks stay, so that the host can save again.
    onRefused: nothing,
    onFailed: nothing,
  });
  return {
    goBack,
    days,
    selection,
    isRefused,
    isSending,
    save: () => void submit(),
    clear: () => setSelection({}),
    closeRefusal: () => setRefused(false),
    press: (day: string) => {
      const next = tapDay(selection, day, days);
      if (next === 'booked') setRefused(true);
      else setSelection(next);
    },
    add: () => change(true),
    remove: () => change(false),
  };
}

function DayEditor({ car }: { car: HostListing }) {
  const editor = useDayEditor(car);
  const { top, bottom } = useSafeAreaInsets();
  const isChosen = editor.selection.to !== undefined;
  return (
    <View style={[styles.screen, { paddingTop: top, paddingBottom: bottom }]}>
      <HeaderBar
        leftIcon={Images.crossGrey}
        leftAction={editor.goBack}
        title="edit_availability_title"
        rightText="clear_btn"
        rightAction={editor.clear}
        rightActionEnabled={editor.selection.from !== undefined}
      />
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.hint}>
          <AppText tKey="host_selection_instruct" caption />
        </View>
        <HostAvailabilityCalendar days={editor.days} selection={editor.selection} onDayPress={editor.press} />
      </ScrollView>
      <View style={styles.buttons}>
        {isChosen ? (
          <>
            <Button
              small
              addData
              title="add_availability"
              textColor="#109999"
              icon={Images.addGreen}
              onPress={editor.add}
            />
            <Button
              small
              removeData
              title="remove_availability"
              textColor={Colors.error}
              icon={Images.minusRed}
              onPress={editor.remove}
            />
          </>
        ) : (
          <Button
            title="save_btn"
            disabled={editor.isSending || editor.selection.from !== undefined}
            onPress={editor.save}
          />
        )}
      </View>
      <ConfirmDialog
        visible={editor.isRefused}
        title="host_modal_title"
        content="host_modal_message"
        btnText="okay_btn"
        onConfirmation={editor.closeRefusal}
        hideModal={editor.closeRefusal}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.background },
  content: { gap: Metrics.section, padding: Metrics.section },
  hint: { padding: 12, borderRadius: 8, backgroundColor: '#E6FBFB' },
  buttons: { gap: Metrics.section, padding: Metrics.section },
});
