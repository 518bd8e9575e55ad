import { t } from 'App/base/translations/Translator';
import { WarningAlert } from 'App/ui/windows/WarningAlert';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { isBelow } from './mileage';

/** Milliseconds: each mileage is low until its last digit is typed. */
const REST = 500;

interface PickUpWarningProps {
  typed: string;
  pickUpMileage: number;
}

/** It holds nobody up: the number of the pick-up may be the wrong one. */
export function PickUpWarning({ typed, pickUpMileage }: PickUpWarningProps) {
  const [rested, setRested] = useState(typed);
  useEffect(() => {
    const timer = setTimeout(() => setRested(typed), REST);
    return () => clearTimeout(timer);
  }, [typed]);
  if (rested !== typed || !isBelow(typed, pickUpMileage)) return null;
  return (
    <View accessibilityRole="alert">
      <WarningAlert section={t('mileage_below_pick_up', { value: pickUpMileage })} />
    </View>
  );
}
