import { openAddress } from 'App/platform/address';
import { Platform, Pressable, StyleSheet, Text } from 'react-native';
import { WebView } from 'react-native-webview';
import type { PdfViewPort, PdfViewProps } from './types';

/** Android's web view shows no PDF. There a button opens the document in another app. */
function Document({ uri, title, openText }: PdfViewProps) {
  if (Platform.OS === 'ios') return <WebView source={{ uri }} accessibilityLabel={title} />;
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => openAddress(uri).catch(console.warn)}
      style={styles.button}
    >
      <Text style={styles.text}>{openText}</Text>
    </Pressable>
  );
}

const port: PdfViewPort = { PdfView: Document };

export const { PdfView } = port;

const styles = StyleSheet.create({
  button: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { color: 'white', fontSize: 16, textDecorationLine: 'underline' },
});
