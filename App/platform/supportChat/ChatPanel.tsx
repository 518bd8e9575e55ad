/*
 * Shows the support chat in a window of its own, apart from the app's React tree. openChatPanel
 * mounts the panel and hands back a promise that lasts as long as the window. Inside, the panel
 * shows its own copy of the messages and passes each new one to onSend, so the caller has to keep
 * them if they should be there at the next opening.
 */
import { ModalWindow } from 'App/platform/modal';
import { useRef, useState } from 'react';
import { createRoot } from 'react-dom/client';
import { FlatList, Pressable, StyleSheet, Text, TextInput, View } from 'react-native';

/** Resolves when the person has closed the panel. */
export function openChatPanel(messages: readonly string[], onSend: (text: string) => void): Promise<void> {
  // A fresh element and root for each call: nothing here stops two panels from being open
  // together, so the caller has to see to that.
  const host = document.body.appendChild(document.createElement('div'));
  const root = createRoot(host);
  // Never rejects; closing is the one thing that settles it.
  return new Promise((resolve) => {
    const onClosed = () => {
      // React takes its tree down before the element goes, and the caller hears of it last, when
      // nothing of the panel is left in the page.
      root.unmount();
      host.remove();
      resolve();
    };
    root.render(<ChatPanel messages={messages} onSend={onSend} onClosed={onClosed} />);
  });
}

interface ChatPanelProps {
  messages: readonly string[];
  onSend: (text: string) => void;
  onClosed: () => void;
}

function ChatPanel({ messages, onSend, onClosed }: ChatPanelProps) {
  // Needed to scroll to the newest message whenever the content changes its height.
  const list = useRef<FlatList<string>>(null);
  // The prop counts only for the first render. Messages that the caller adds while the panel is
  // open do not appear in it.
  const [shown, setShown] = useState(messages);
  const [text, setText] = useState('');

  // Serves both the Send button and the Enter key.
  const send = () => {
    const message = text.trim();
    // Text of spaces alone is neither sent nor cleared from the field.
    if (!message) return;
    onSend(message);
    // A new array, not a push: React and the list notice a change only by a new reference, and the
    // array from the caller stays as it was.
    setShown([...shown, message]);
    setText('');
  };

  return (
    <ModalWindow visible onClose={onClosed} label="Support chat" maxWidth={452}>
      <View style={styles.panel}>
        <View style={styles.header}>
          <Text accessibilityRole="header" style={styles.title}>
            Support chat
          </Text>
          <Button label="Close support chat" text="✕" onPress={onClosed} />
        </View>
        <FlatList
          ref={list}
          data={shown}
          keyExtractor={(_, index) => String(index)}
          renderItem={({ item }) => <Text style={[styles.message, styles.own]}>{item}</Text>}
          ListHeaderComponent={
            <Text style={styles.message}>Hello! In the phone app our support staff answers here.</Text>
          }
          onContentSizeChange={() => list.current?.scrollToEnd({ animated: false })}
          style={styles.list}
          contentContainerStyle={styles.messages}
        />
        <View style={styles.footer}>
          <TextInput
            accessibilityLabel="Your message"
            placeholder="Your message"
            placeholderTextColor="#777777"
            value={text}
            onChangeText={setText}
            onSubmitEditing={send}
            submitBehavior="submit"
            style={styles.input}
          />
          <Button label="Send message" text="Send" onPress={send} />
        </View>
      </View>
    </ModalWindow>
  );
}

/**
 * The label is what screen readers say and the text is what is drawn, so a bare "✕" can still be
 * announced as "Close support chat".
 */
function Button({ label, text, onPress }: { label: string; text: string; onPress: () => void }) {
  return (
    <Pressable accessibilityRole="button" accessibilityLabel={label} onPress={onPress} style={styles.button}>
      <Text style={styles.buttonText}>{text}</Text>
    </Pressable>
  );
}

const PURPLE = '#8552F2';
const body = {
  fontFamily: 'QuattrocentoSans-Regular, system-ui, sans-serif',
  fontSize: 16,
  color: '#333333',
} as const;
const heading = { fontFamily: 'Rubik-Medium, system-ui, sans-serif', color: 'white' } as const;

/**
 * In a style array the later entry wins: a message sits on the left in white, and adding "own"
 * moves it to the right and tints it. The automatic vertical margins centre the panel once the
 * window is taller than its 620 pixels.
 */
const styles = StyleSheet.create({
  panel: {
    flex: 1,
    maxHeight: 620,
    margin: 16,
    marginVertical: 'auto',
    overflow: 'hidden',
    borderRadius: 16,
    backgroundColor: 'white',
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 6,
    paddingLeft: 20,
    paddingRight: 8,
    backgroundColor: PURPLE,
  },
  title: { ...heading, fontSize: 18 },
  list: { flex: 1, backgroundColor: '#F8F8F8' },
  messages: { gap: 8, padding: 16 },
  message: {
    ...body,
    alignSelf: 'flex-start',
    maxWidth: '85%',
    paddingVertical: 10,
    paddingHorizontal: 14,
    borderRadius: 16,
    backgroundColor: 'white',
  },
  own: { alignSelf: 'flex-end', backgroundColor: '#E9DEFD' },
  footer: { flexDirection: 'row', gap: 8, padding: 12 },
  input: {
    ...body,
    flex: 1,
    minWidth: 0,
    height: 44,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: '#CCCCCC',
    borderRadius: 22,
  },
  button: {
    minWidth: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: 22,
    backgroundColor: PURPLE,
  },
  buttonText: { ...heading, fontSize: 16 },
});
