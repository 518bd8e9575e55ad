/*
 * Lays out a title, an optional subtitle and a switch in one row, and reports each press together
 * with the caller's `data`. The state shown is `value` if the caller gives one, otherwise the
 * row's own.
 */
import type { KnownKey } from 'App/base/translations/en';
import { useT } from 'App/base/translations/Translator';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '../text/AppText';
import { Toggle } from './Toggle';

interface SwitchRowProps<Data, Title extends string, Subtitle extends string> {
  title: KnownKey<Title>;
  subtitle?: KnownKey<Subtitle>;
  value?: boolean;
  onSwitch: (value: boolean, data: Data) => void;
  data?: Data;
}

/** A row with a switch, outside of forms. Without `value` the row itself remembers whether the switch is on. */
export function SwitchRow<Title extends string, Subtitle extends string, Data = undefined>({
  title,
  subtitle,
  value,
  onSwitch,
  data,
}: SwitchRowProps<Data, Title, Subtitle>) {
  const t = useT();
  const [own, setOwn] = useState(false);
  // With `??` a given false still wins over an own state of true; `||` would show the switch as
  // on.
  const shown = value ?? own;
  const toggle = (next: boolean) => {
    setOwn(next);
    // When `data` is left out, the callback gets undefined as its second argument.
    onSwitch(next, data as Data);
  };
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <AppText tKey={title} bold />
        {subtitle ? <AppText tKey={subtitle} caption lighter /> : null}
      </View>
      <View style={styles.toggle}>
        <Toggle value={shown} label={t(title)} onToggle={toggle} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 4, justifyContent: 'center' },
  toggle: { flex: 1, alignItems: 'flex-end' },
});
