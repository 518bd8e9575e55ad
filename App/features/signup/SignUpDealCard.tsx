/*
 * Loads one deal by its uuid through the guest request and shows its picture, name and description
 * in a card under a promotion label. The form around it needs no knowledge of the request, as the
 * card handles the missing deal itself.
 */
import { useLoaded } from 'App/requests/useLoaded';
import { api } from 'App/services/api';
import { FormLabel } from 'App/ui/forms/FormLabel';
import { Card } from 'App/ui/lists/Card';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { StyleSheet, View } from 'react-native';

/** Draws nothing for a deal that does not load: the sign-up goes on without it. */
export function SignUpDealCard({ uuid }: { uuid: string }) {
  const { data: deal } = useLoaded(() => api.guestDealDetail(uuid), uuid);
  // True while the answer is awaited too. The label and the 30 units of margin go with the card,
  // so no gap or lone heading is left in the form.
  if (!deal) return null;
  return (
    <View style={styles.deal}>
      <FormLabel label="signup_promo" />
      <Card style={styles.card}>
        <PictureView picture={deal.thumbnailImage} size={36} fit="cover" style={styles.picture} />
        <View style={styles.texts}>
          <AppText bold>{deal.name}</AppText>
          <AppText caption light>
            {deal.description}
          </AppText>
        </View>
      </Card>
    </View>
  );
}

const styles = StyleSheet.create({
  deal: { marginBottom: 30 },
  card: { flexDirection: 'row', padding: 15 },
  picture: { borderRadius: 8 },
  texts: { flex: 1, marginLeft: 15 },
});
