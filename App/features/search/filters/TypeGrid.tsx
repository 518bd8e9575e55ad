/*
 * Lays out the car types of a country as a grid in which several can be chosen. The caller owns
 * the list of chosen types and gets a complete new one after each press.
 */
import { Tappable } from 'App/ui/buttons/Tappable';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';
import { toggled, typesOf } from './filterModel';

interface TypeGridProps {
  countryCode: string;
  /** Names in small letters. */
  chosen: readonly string[];
  onChange: (types: readonly string[]) => void;
}

export const TypeGrid = ({ countryCode, chosen, onChange }: TypeGridProps) => (
  <View style={styles.block}>
    <AppText tKey="filter_car_types_title" bold />
    <View style={styles.grid}>
      {typesOf(countryCode).map((name) => {
        // The list holds small letters, the screen shows the name as it is: "SUV" is compared and
        // reported as "suv".
        const type = name.toLowerCase();
        const isChosen = chosen.includes(type);
        return (
          <Tappable
            key={name}
            accessibilityRole="checkbox"
            aria-checked={isChosen}
            onPress={() => onChange(toggled(chosen, type))}
            style={[styles.type, isChosen && styles.chosen]}
          >
            <AppText caption centered white={isChosen}>
              {name}
            </AppText>
          </Tappable>
        );
      })}
    </View>
  </View>
);

/**
 * A row takes three cells, as 3 x 31% plus 2 x 3% is 99%. rowGap sets the vertical distance apart
 * from the gap between columns.
 */
const styles = StyleSheet.create({
  block: { gap: Metrics.halfSection },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: '3%', rowGap: 10 },
  type: {
    width: '31%',
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.lightGreyDark,
  },
  chosen: { borderColor: Colors.primary, backgroundColor: Colors.primary },
});
