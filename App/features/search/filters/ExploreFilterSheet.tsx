/*
 * Shows the filters of a car search in a bottom window and hands the result back on request. It
 * keeps a FilterChoice in its own state: choiceOf builds it from the filter in use, the rows
 * change parts of it through one shared function, and filterDataOf turns it back into search data
 * when the button is pressed. Until then the search sees nothing of the edits. Two tables near the
 * top say which switch rows exist in which country, and which of them change each other.
 */
import type { TextKey } from 'App/base/translations/en';
import { useT } from 'App/base/translations/Translator';
import { FormButton } from 'App/ui/forms/FormButton';
import { FormikSwitchRow } from 'App/ui/forms/FormikSwitchRow';
import { Divider } from 'App/ui/lists/Divider';
import { HeaderBar } from 'App/ui/pages/HeaderBar';
import { Images } from 'App/ui/theme/images';
import type { Picture } from 'App/ui/theme/images/picture';
import { Metrics } from 'App/ui/theme/Metrics';
import { BottomModal } from 'App/ui/windows/BottomModal';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BrandsRow } from './BrandsRow';
import { CheckRow, PriceRange, SegmentedChoice, TypeGrid } from './FilterRows';
import {
  choiceOf,
  type FilterChoice,
  type FilterData,
  filterDataOf,
  noFilter,
  withDriver,
  withoutDriver,
} from './filterModel';

interface ExploreFilterSheetProps {
  showFilterModal: boolean;
  /** The filter that the present search uses. */
  filterData: FilterData | null;
  /**
   * "ID" selects the Indonesian prices, car types and rows. Any other code gets the prices of MY,
   * but the shield switch needs exactly "MY".
   */
  countryCode: string;
  /** Called with the new filter when the member presses SHOW CARS. */
  callBack: (data: FilterData) => void;
  /**
   * Called on leaving and also, after callBack, on applying.
   */
  closeFilterModal: () => void;
}

/**
 * Names of the FilterChoice fields that hold a boolean or null. The mapped type turns every other
 * field into never, and the lookup by keyof drops those, so "withDriver" stays and "vehicleType"
 * falls out. A new boolean field joins by itself.
 */
type Flag = {
  [Name in keyof FilterChoice]: FilterChoice[Name] extends boolean | null ? Name : never;
}[keyof FilterChoice];

interface FilterSwitch {
  /**
   * Serves as the React key, as the field to read and as the field to set, so a flag may stand in
   * SWITCHES once.
   */
  flag: Flag;
  /** With "_title" and "_subtitle" behind it, this is the key of each text. */
  texts: `filter_${'korvi_with_driver' | 'korvi_without_driver' | 'korvi_shield' | 'instant' | 'delivery'}`;
  icon: Picture;
  /** Shown in this country only. */
  only?: 'MY' | 'ID';
}

/**
 * The rows appear in this order. For "ID" the filter leaves the two driver switches, instant and
 * delivery; for "MY" it leaves shield, instant and delivery.
 */
const SWITCHES: readonly FilterSwitch[] = [
  { flag: 'withDriver', texts: 'filter_korvi_with_driver', icon: Images.withDriver, only: 'ID' },
  {
    flag: 'allowBookingWithoutDriver',
    texts: 'filter_korvi_without_driver',
    icon: Images.withDriver,
    only: 'ID',
  },
  { flag: 'korviShield', texts: 'filter_korvi_shield', icon: Images.superProtection, only: 'MY' },
  { flag: 'instantBooking', texts: 'filter_instant', icon: Images.instant },
  { flag: 'allowDelivery', texts: 'filter_delivery', icon: Images.delivery },
];

/** Switches that change others as well when they are pressed. */
const LINKED_SWITCHES: Partial<Record<Flag, (isOn: boolean) => Partial<FilterChoice>>> = {
  withDriver,
  allowBookingWithoutDriver: withoutDriver,
};

/**
 * The value is what ends up in the choice and later in the search; the label is merely the key of
 * the shown text.
 */
const option = (value: string, label: TextKey) => ({ value, label });
/**
 * The value must equal the BOTH of filterModel, letter for letter: filterDataOf compares exactly
 * and turns that word into null. With "both" the search would be sent the word itself.
 */
const BOTH = option('Both', 'both');
const VEHICLES = [BOTH, option('car', 'filter_vehicle_car'), option('motorbike', 'filter_vehicle_motorbike')];
const PLATES = [BOTH, option('odd', 'odd'), option('even', 'even')];
/**
 * These values reach the search unchanged as transmission, so "trans-auto" here is "trans-auto"
 * there.
 */
const GEARBOXES = [
  BOTH,
  option('trans-auto', 'filter_gear_auto'),
  option('trans-manual', 'filter_gear_manual'),
];

/** The window with all filters. SHOW CARS applies them; the arrow leaves the search as it was. */
export function ExploreFilterSheet(props: ExploreFilterSheetProps) {
  const { showFilterModal, filterData, countryCode } = props;
  const t = useT();
  // The function runs on the first render only. A filterData that changes later does not enter the
  // state by itself; leave reads it again.
  const [choice, setChoice] = useState(() => choiceOf(filterData, countryCode));
  // Merges into the newest state rather than the one of this render, so two changes in a row do
  // not undo each other. Fields missing from part keep their value.
  const change = (part: Partial<FilterChoice>) => setChoice((now) => ({ ...now, ...part }));
  // A linked switch yields both driver fields: turning withDriver on gives withDriver true and
  // allowBookingWithoutDriver false. The other flags have no entry in the table, so the fallback
  // sets just the one field.
  const setFlag = (flag: Flag, isOn: boolean) => change(LINKED_SWITCHES[flag]?.(isOn) ?? { [flag]: isOn });

  useEffect(() => change({ multiSliderValue: noFilter(countryCode).multiSliderValue }), [countryCode]);

  // Serves the arrow and the hideModal of the window alike. The state outlives the closing as long
  // as the component stays mounted, so unsaved edits are replaced here; otherwise they would show
  // at the next opening.
  const leave = () => {
    setChoice(choiceOf(filterData, countryCode));
    props.closeFilterModal();
  };
  // Converts at the last moment, so the state can keep plain slider numbers. In MY a range of 100
  // to 1500 is handed over as minPrice 100 and maxPrice "1500+".
  const apply = () => {
    props.callBack(filterDataOf(choice, countryCode));
    props.closeFilterModal();
  };

  // Clearing at the top right empties the choice but keeps the window open, and the search changes
  // only once apply runs. The checkboxes start at null: the first press makes them true, the next
  // false, and they do not return to null except by clearing or leaving. Comparing with true makes
  // null look unchecked.
  return (
    <BottomModal
      visible={showFilterModal}
      hideModal={leave}
      isFirm
      height="90%"
      accessibilityLabel={t('filter_label')}
    >
      <HeaderBar
        leftIcon={Images.leftArrow}
        leftAction={leave}
        rightText="clear_btn"
        rightAction={() => setChoice(noFilter(countryCode))}
      />
      <ScrollView contentContainerStyle={styles.rows}>
        {SWITCHES.filter(({ only }) => !only || only === countryCode).map(({ flag, texts, icon }) => (
          <FormikSwitchRow
            key={flag}
            title={`${texts}_title`}
            subtitle={`${texts}_subtitle`}
            icon={icon}
            formikProps={{ values: choice, setFieldValue: async (_, isOn) => setFlag(flag, Boolean(isOn)) }}
            formikKey={flag}
          />
        ))}
        <Divider />
        <CheckRow
          title="filter_new_title"
          subtitle="filter_new_subtitle"
          isOn={choice.isNew === true}
          onPress={() => change({ isNew: !choice.isNew })}
        />
        {countryCode !== 'ID' && (
          <CheckRow
            title="filter_long_term_booking_title"
            subtitle="filter_long_term_booking_subtitle"
            isOn={choice.isLongTermBooking === true}
            onPress={() => change({ isLongTermBooking: !choice.isLongTermBooking })}
          />
        )}
        <Divider />
        <PriceRange
          countryCode={countryCode}
          values={choice.multiSliderValue}
          onChange={(multiSliderValue) => change({ multiSliderValue })}
        />
        <Divider />
        <BrandsRow
          chosen={choice.selectedCarBrands}
          onChange={(selectedCarBrands) => change({ selectedCarBrands })}
        />
        <Divider />
        <SegmentedChoice
          title="filter_vehicle_type"
          options={VEHICLES}
          chosen={choice.vehicleType}
          onChoose={(vehicleType) => change({ vehicleType })}
        />
        <SegmentedChoice
          title="registration_no"
          options={PLATES}
          chosen={choice.categorizeRegistrationNo}
          onChoose={(categorizeRegistrationNo) => change({ categorizeRegistrationNo })}
        />
        <SegmentedChoice
          title="filter_transmission_title"
          options={GEARBOXES}
          chosen={choice.tranmissionType}
          onChoose={(tranmissionType) => change({ tranmissionType })}
        />
        <TypeGrid
          countryCode={countryCode}
          chosen={choice.selectedCarTypes}
          onChange={(selectedCarTypes) => change({ selectedCarTypes })}
        />
      </ScrollView>
      <View style={styles.apply}>
        <FormButton title="show_cars_btn" onPress={apply} />
      </View>
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  rows: { gap: Metrics.section, padding: Metrics.section },
  apply: { padding: Metrics.section },
});
