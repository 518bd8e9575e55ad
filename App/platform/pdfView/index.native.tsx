import { openAddress } from 'App/platform/address';
import { WebFrame } from 'App/platform/webFrame';
import { Platform, Pressable, StyleSheet, Text, View } from 'react-native';
import type { PdfViewPort, PdfViewProps } from './types';

/** Android's web view shows no PDF. There a button opens the document in another app. */
function Document({ uri, openText, ...frame }: PdfViewProps) {
  if (Platform.OS === 'ios') return <WebFrame source={{ uri }} {...frame} />;
  return (
    <View style={styles.page}>
      <Pressable
        accessibilityRole="button"
        onPress={() => openAddress(uri).catch(console.warn)}
        style={styles.button}
      >
        <Text style={styles.text}>{openText}</Text>
      </Pressable>
    </View>
  );
}

const port: PdfViewPort = { PdfView: Document };

export const { PdfView } = port;

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  // The photo viewer is black, the page of a cover note white: purple shows on both.
  button: { paddingVertical: 14, paddingHorizontal: 24, borderRadius: 8, backgroundColor: '#8552F2' },
  text: { color: 'white', fontFamily: 'QuattrocentoSans-Bold', fontSize: 14, textTransform: 'uppercase' },
});
