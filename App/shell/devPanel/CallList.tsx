import { type Call, calls, listen } from 'App/platform/standIn';
import { Colors, Fonts } from 'App/ui/theme';
import { type ReactNode, useEffect, useState } from 'react';
import { FlatList, StyleSheet, Text, View } from 'react-native';
import { Field } from './Field';
import { Section } from './Section';

/**
 * Copied first, because reverse works in place and would turn round the list that others add to.
 */
const newestFirst = () => [...calls].reverse();
/**
 * The arguments 'email' and { a: 1 } become "email", {"a":1}; an undefined argument leaves an
 * empty place.
 */
const details = ({ args }: Call) => args.map((arg) => JSON.stringify(arg)).join(', ');

function useCalls(): readonly Call[] {
  const [shown, setShown] = useState(newestFirst);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    // Not at once: the call may have come while React draws another component, when no state may be set.
    const stop = listen('call', () => {
      // Each call puts off the pending update, so three calls in a row lead to one redraw that
      // shows all three.
      clearTimeout(timer);
      timer = setTimeout(() => setShown(newestFirst()));
    });
    // Without clearing the timer, a call just before closing would still set state after the list
    // is gone.
    return () => {
      clearTimeout(timer);
      stop();
    };
  }, []);
  return shown;
}

export function CallList({ children }: { children: ReactNode }) {
  const [filter, setFilter] = useState('');
  const wanted = filter.trim().toLowerCase();
  // Service, name and arguments are searched as one text without regard to case: ' Push ' finds
  // the push calls. An empty filter is contained in every text, so it keeps all calls.
  const shown = useCalls().filter((call) =>
    `${call.service} ${call.name} ${details(call)}`.toLowerCase().includes(wanted),
  );
  // The header is passed as an element, not as a function made here: React would take a new
  // function for another component on each render, and the filter field would lose its focus while
  // typing.
  return (
    <FlatList
      data={shown}
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item }) => <CallRow call={item} />}
      ListHeaderComponent={
        <View style={styles.header}>
          {children}
          <Section title="What the app sent, newest first">
            <Field label="Filter, such as: push, firebase, socket" value={filter} onChange={setFilter} />
          </Section>
        </View>
      }
      ListEmptyComponent={<Text style={styles.details}>Nothing yet.</Text>}
      contentContainerStyle={styles.list}
    />
  );
}

function CallRow({ call }: { call: Call }) {
  return (
    <View style={styles.call}>
      <Text style={styles.name}>
        {new Date(call.at).toLocaleTimeString()} {call.service} · {call.name}
      </Text>
      <Text style={styles.details}>{details(call)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { padding: 16 },
  header: { gap: 14, marginBottom: 8 },
  call: { paddingVertical: 8, borderTopWidth: 1, borderTopColor: Colors.lightGrey },
  name: { fontFamily: Fonts.type.baseBold, fontSize: Fonts.size.regular, color: Colors.darkGreyDark },
  details: { fontFamily: Fonts.type.base, fontSize: Fonts.size.regular, color: Colors.darkGreyLight },
});
