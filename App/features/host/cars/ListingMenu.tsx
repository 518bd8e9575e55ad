import type { TextKey } from 'App/base/translations/en';
import { Tappable } from 'App/ui/buttons/Tappable';
import { HeaderBar } from 'App/ui/pages/HeaderBar';
import { useGoBack } from 'App/ui/pages/useGoBack';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import type { Picture } from 'App/ui/theme/images/picture';
import { Metrics } from 'App/ui/theme/Metrics';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

export interface ListingMenuRow {
  /** Translation key. */
  label: TextKey;
  onPress: () => void;
  /** Things that wait for the host behind this row. */
  count?: number;
  icon?: Picture;
}

interface ListingMenuProps {
  title?: string;
  registrationNo?: string;
  rows: readonly ListingMenuRow[];
  children?: ReactNode;
}

/** What a host can do with one car, a row each. */
export function ListingMenu({ title, registrationNo, rows, children }: ListingMenuProps) {
  const { top } = useSafeAreaInsets();
  const goBack = useGoBack();
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <HeaderBar
        leftIcon={goBack && Images.leftArrow}
        leftAction={goBack}
        title={title}
        subtitle={registrationNo}
      />
      <ScrollView>
        {rows.map(({ label, onPress, count = 0, icon = Images.rightAngleGray }, index) => (
          <Tappable key={label} onPress={onPress} style={[styles.row, index > 0 && styles.next]}>
            <AppText tKey={label} bold style={styles.label} />
            {count > 0 && (
              <View style={styles.count}>
                <AppText small white bold centered>
                  {count}
                </AppText>
              </View>
            )}
            <PictureView picture={icon} />
          </Tappable>
        ))}
      </ScrollView>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.background },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.halfSection,
    minHeight: 60,
    marginHorizontal: Metrics.section,
  },
  next: { borderTopWidth: 1, borderTopColor: '#f8f8f8' },
  label: { flex: 1 },
  count: {
    minWidth: 18,
    paddingHorizontal: 5,
    paddingVertical: 2,
    borderRadius: 9,
    backgroundColor: Colors.error,
  },
});
