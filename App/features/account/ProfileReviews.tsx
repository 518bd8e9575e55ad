/*
 * Shows a member's reviews under two tabs, one for hosts and one for guests, with a sideways strip
 * of cards for the chosen tab. The key in state picks the list for ReviewCards, which cuts it
 * short or shows NoReviews. The link hands both full lists and the ratings to the reviews page,
 * which therefore needs no request of its own.
 */
import { MemberReview, NoReviews } from 'App/domain/person/ReviewsList';
import { openRoute } from 'App/navigation/openRoute';
import type { PublicProfile, Review } from 'App/services/records';
import { Card } from 'App/ui/lists/Card';
import { HorizontalTabs } from 'App/ui/pages/HorizontalTabs';
import { AppText } from 'App/ui/text/AppText';
import { MoreLink } from 'App/ui/text/MoreLink';
import { Metrics } from 'App/ui/theme/Metrics';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

/** Cards of each list. Hundreds would hold up the page; "Read all reviews" leads to the rest. */
const SHOWN = 10;

/** What hosts and guests have said of the member. */
export function ProfileReviews({ profile }: { profile: PublicProfile }) {
  // The hosts' tab opens first, even if only guests have written.
  const [activeTab, setActiveTab] = useState('host');
  const { hostReviews, renterReviews: guestReviews, ratings } = profile;
  const tabs = [
    { key: 'host', name: 'booking_review_from_host', count: hostReviews.length },
    { key: 'guest', name: 'booking_review_from_guest', count: guestReviews.length },
  ] as const;
  // The heading takes ratings.count and not the sum of the lists, so the two may differ. The key
  // on ReviewCards makes React build a new strip when the tab changes, which puts the scroll back
  // at the first card. The link looks at both lists, so it stays under an empty tab while the
  // other one has reviews.
  return (
    <View style={styles.section}>
      <AppText
        tKey="account_reviews_count"
        value={{ value: ratings?.count ?? 0 }}
        accessibilityRole="header"
        bold
        title
        dark
      />
      <View style={styles.strip}>
        <HorizontalTabs tabs={tabs} selectedKey={activeTab} onTabPress={setActiveTab} hideCount />
      </View>
      <ReviewCards key={activeTab} reviews={activeTab === 'host' ? hostReviews : guestReviews} />
      {hostReviews.length + guestReviews.length > 0 && (
        <MoreLink
          tKey="read_all_reviews"
          onPress={() => openRoute('ProfileReviewsScreen', { hostReviews, guestReviews, ratings })}
        />
      )}
    </View>
  );
}

/**
 * A list of 14 gives 10 cards, a list of 3 gives 3; slice leaves the list itself whole for the
 * link.
 */
function ReviewCards({ reviews }: { reviews: readonly Review[] }) {
  if (reviews.length === 0) return <NoReviews />;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.cards}
    >
      {reviews.slice(0, SHOWN).map((review, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: reviews have no id, and the list never changes its order.
        <Card key={index} style={styles.card}>
          <MemberReview {...review} />
        </Card>
      ))}
    </ScrollView>
  );
}

/**
 * strip and cards use the same Metrics.section, once as negative margin and once as padding, so
 * the first card lines up with the heading while the others scroll to the edge of the page.
 */
const styles = StyleSheet.create({
  section: { gap: Metrics.section },
  // Reaches over the margins of the page.
  strip: { marginHorizontal: -Metrics.section },
  cards: { gap: 12, paddingHorizontal: Metrics.section, paddingVertical: 4 },
  card: { width: Metrics.width - 60, padding: 15 },
});
