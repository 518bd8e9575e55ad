import { useT } from 'App/base/translations/Translator';
import { useCountry } from 'App/context/country';
import { BookingStatusTag } from 'App/domain/booking/BookingStatusTag';
import { carName } from 'App/domain/car/carCard';
import { FeatureIcons } from 'App/domain/car/FeatureChips';
import type { HostListing } from 'App/services/records';
import { Tappable } from 'App/ui/buttons/Tappable';
import { Card } from 'App/ui/lists/Card';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { formatPrice } from 'App/ui/text/formatPrice';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';

interface HostCarCardProps {
  car: HostListing;
  onPress: () => void;
  onDelete: () => void;
}

/** One of the host's cars, with how far the operator has got with its listing. */
export function HostCarCard({ car, onPress, onDelete }: HostCarCardProps) {
  const t = useT();
  const { status, registrationNo, pricing, model, location } = car;
  const name = [model?.brand.name, model?.name].filter(Boolean).join(' ');
  const hasOffers = car.korviShield || car.isInstant || car.allowDelivery || car.allowDriver;
  const { code } = useCountry();
  const price =
    pricing?.basePrice &&
    t('price_a_day', { value: formatPrice(pricing.basePrice, pricing.currency ?? code) });
  return (
    <View style={styles.cell}>
      <Tappable
        disabled={status === 'processing'}
        onPress={onPress}
        accessibilityLabel={[
          carName({ model }),
          registrationNo,
          status !== 'approved' && t(`${status}_status_tag`),
        ]
          .filter(Boolean)
          .join(', ')}
      >
        <Card style={styles.card}>
          <View style={styles.photo}>
            <PictureView
              picture={car.featuredMedia}
              fallback={Images.noCarPlaceholder}
              fit="cover"
              width="100%"
              height={PHOTO_HEIGHT}
            />
            {status !== 'approved' && (
              <View style={styles.tag}>
                <BookingStatusTag status={status} />
              </View>
            )}
            {hasOffers && (
              <View style={styles.offers}>
                <FeatureIcons car={car} />
              </View>
            )}
          </View>
          <View style={styles.texts}>
            <View style={styles.row}>
              <AppText small numberOfLines={1} shrink>
                {registrationNo}
              </AppText>
              {price ? <AppText small>{price}</AppText> : null}
            </View>
            <AppText caption bold numberOfLines={1}>
              {name}
            </AppText>
            <AppText small lighter numberOfLines={1}>
              {location?.addressLine2}
            </AppText>
          </View>
          <View style={styles.end}>
            <StatusIcon car={car} />
          </View>
        </Card>
      </Tappable>
      {(status === 'incomplete' || status === 'rejected') && (
        <Tappable
          accessibilityLabel={`${t('delete_label')} ${name}`}
          reach={10}
          onPress={onDelete}
          style={styles.bin}
        >
          <PictureView picture={Images.deleteGray} />
        </Tappable>
      )}
    </View>
  );
}

function StatusIcon({ car: { status, bookingRequestsCount } }: { car: HostListing }) {
  if (status === 'incomplete' || status === 'rejected') return null;
  if (status === 'processing') return <PictureView picture={Images.continueGrey} />;
  return <PictureView picture={bookingRequestsCount > 0 ? Images.arrowCirleUnread : Images.arrowCircle} />;
}

const PHOTO_HEIGHT = 100;

const styles = StyleSheet.create({
  cell: { flex: 1 },
  card: { borderRadius: 8, overflow: 'hidden' },
  photo: { height: PHOTO_HEIGHT, backgroundColor: Colors.lightGreyLight },
  tag: { position: 'absolute', top: 10, left: 10 },
  offers: {
    position: 'absolute',
    bottom: 10,
    left: 10,
    paddingHorizontal: 4,
    paddingVertical: 2,
    borderRadius: 4,
    backgroundColor: 'rgba(255,255,255,0.85)',
  },
  texts: { gap: 4, padding: 10, paddingBottom: 0 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 6 },
  end: { alignItems: 'flex-end', minHeight: 24, margin: 10, marginTop: Metrics.halfSection },
  bin: { position: 'absolute', right: 10, bottom: 10 },
});
