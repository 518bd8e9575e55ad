/*
 * Shows the member's cars as a radio list, lets one be chosen, and opens the checkout with it
 * added to the trip's parameters. Cars come from useOwnCars, and both ways of changing the list,
 * deleting a car here or adding one on the form, end in loading it again. The choice is kept apart
 * from the list, so a deletion has to clear it as well.
 */
import { useT } from 'App/base/translations/Translator';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { openRoute } from 'App/navigation/openRoute';
import { useSubmit } from 'App/requests/useSubmit';
import { logEvent } from 'App/services/analytics';
import { api } from 'App/services/api';
import { Tappable } from 'App/ui/buttons/Tappable';
import { FormButton } from 'App/ui/forms/FormButton';
import { RadioGroup } from 'App/ui/forms/RadioGroup';
import { SelectionCircle } from 'App/ui/forms/SelectionCircle';
import { ListEnd } from 'App/ui/lists/ListEnd';
import { TitledPage } from 'App/ui/pages/TitledPage';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { isSameCar, useOwnCars } from './ownCars';
import type { TripParams, WheelMateCar } from './params';
import { CarLines } from './TripParts';
import { carName } from './tripRules';

/** Asks which of the member's cars is to be driven. */
export default function WheelMateSelectCarScreen({ route: { params } }: ScreenProps<TripParams>) {
  const t = useT();
  const { data, isLoading, isFailed, refusal, load } = useOwnCars();
  // Holds the whole car, since the checkout needs it. Loading again can bring new objects for the
  // same cars, so rows are compared through `isSameCar` and not by identity.
  const [chosen, setChosen] = useState<WheelMateCar>();
  const removal = useSubmit({
    // The car goes along as the outcome's data, which tells `onDone` what was removed. An answer
    // that is not ok is returned as it came, and the two handlers below deal with it.
    send: async (car: WheelMateCar) => {
      const answer = await api.deleteWMCar(car.carId);
      return answer.ok ? { kind: 'done' as const, data: car } : answer;
    },
    onDone: (car) => {
      // Drops the choice only if it is the deleted car, so that the checkout can't be opened with
      // it. The updater form respects a choice made while the request was running.
      setChosen((now) => (isSameCar(now, car) ? undefined : now));
      void load();
    },
    // A refusal and a failure give the same message; the reason in the first argument is not
    // shown. In both cases the list and the choice stay as they were.
    onRefused: (_, say) => say(t('wm_delete_failed')),
    onFailed: (_, say) => say(t('wm_delete_failed')),
  });
  // `listing` stands after the spread, so the car chosen here replaces one that the parameters may
  // already hold. The event is logged only when a car is chosen.
  const goOn = () => {
    if (!chosen) return;
    logEvent({ key: 'WM_Car_Setup' }, ['leanplum', 'appsflyer']);
    openRoute('WheelMateCheckoutScreen', { ...params, listing: chosen });
  };
  // The trip's parameters go along to the form, together with a callback that loads this list
  // again.
  const add = () =>
    openRoute('WheelMateAddCarFormScreen', { ...params, callback: () => void load(), isAboveList: true });
  // Only a car that is not listed gets a delete button. It stands beside the radio row and not
  // inside it, so a tap on it doesn't also choose the car, and its label names the car to tell the
  // buttons apart for a screen reader. The list comes in one piece, so `hasMore` is true only
  // until there is data.
  return (
    <TitledPage
      title="wm_choose_car"
      button={<FormButton title="submit_btn" isValid={chosen !== undefined} onPress={goOn} />}
    >
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.list}>
          <RadioGroup accessibilityLabel={t('wm_choose_car')}>
            {(data ?? []).map((car) => (
              <View key={car.carId} style={styles.row}>
                <Tappable
                  accessibilityRole="radio"
                  aria-checked={isSameCar(chosen, car)}
                  onPress={() => setChosen(car)}
                  style={styles.car}
                >
                  <View style={styles.lines}>
                    <CarLines car={car} />
                  </View>
                  <SelectionCircle isChosen={isSameCar(chosen, car)} />
                </Tappable>
                {!car.isListed && (
                  <Tappable
                    reach={8}
                    accessibilityLabel={`${t('delete_btn')}: ${carName(car)}`}
                    onPress={() => void removal.submit(car)}
                    style={styles.delete}
                  >
                    <AppText tKey="delete_btn" caption underline primaryColor />
                  </Tappable>
                )}
              </View>
            ))}
          </RadioGroup>
          <ListEnd
            isLoading={!data && isLoading}
            isFailed={isFailed || refusal !== null}
            hasMore={!data}
            onRetry={load}
            failure="load_failure_title"
          />
          <Tappable onPress={add} style={styles.add}>
            <PictureView picture={Images.plus} />
            <AppText tKey="wm_add_car" bold primaryColor />
          </Tappable>
        </View>
      </ScrollView>
    </TitledPage>
  );
}

/**
 * `alignSelf` keeps the delete button as wide as its text; stretched over the row, it would catch
 * taps meant for choosing the car.
 */
const styles = StyleSheet.create({
  content: { padding: Metrics.section },
  list: { borderWidth: 1, borderColor: Colors.lightGrey, borderRadius: 8 },
  row: {
    paddingHorizontal: Metrics.section,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: Colors.lightGrey,
  },
  car: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  lines: { flex: 1 },
  delete: { alignSelf: 'flex-start', paddingTop: 6 },
  add: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    paddingHorizontal: Metrics.section,
  },
});
