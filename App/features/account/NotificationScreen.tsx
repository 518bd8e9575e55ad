/*
 * Shows the notifications handed over by the previous screen and lets the member delete them. The
 * screen does not fetch the list: what is visible is the route's list less the ids in `deleted`. A
 * deletion hides the row first, then asks the back end, and a refusal takes the id out again.
 */
import { useT } from 'App/base/translations/Translator';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { LongList } from 'App/platform/longList';
import { api } from 'App/services/api';
import type { Id, NotificationRecord } from 'App/services/records';
import { presentPerson } from 'App/services/session';
import { useAppDispatch } from 'App/state';
import UserActions from 'App/state/user';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { showFlashMessage } from 'App/ui/windows/flashMessage';
import { useState } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';
import { NotificationRow } from './NotificationRow';

/**
 * Both the parameters and the list in them may be absent; the screen then shows its empty state.
 */
export type NotificationParams = { notifications?: readonly NotificationRecord[] } | undefined;

/**
 * Applies to the next layout change only, so it has to be called right before the state is set,
 * and anew for each change.
 */
const animateRows = () =>
  LayoutAnimation.configureNext({
    duration: 300,
    create: { type: 'linear', property: 'opacity' },
    update: { type: 'easeInEaseOut' },
  });

/** Takes a notification away at once. When the back end keeps it, it comes back to its place. */
function useDeletion() {
  const t = useT();
  const dispatch = useAppDispatch();
  // Holds ids, not rows. The list itself stays untouched, which is how a row that comes back finds
  // its old place.
  const [deleted, setDeleted] = useState<readonly Id[]>([]);
  const deleteRow = async (id: Id) => {
    // Taken before the request, so it refers to whoever is signed in at the press.
    const isPresent = presentPerson();
    animateRows();
    // Built from the latest ids, as several deletions may be under way. With 4 pending, deleting 7
    // gives [4, 7]; if 4 is then refused, [7] remains.
    setDeleted((ids) => [...ids, id]);
    // The account tab hands the list over anew before it has read the member again.
    dispatch(UserActions.userNotificationDeleted(id));
    const { ok, status } = await api.userDeleteNotification(id);
    // If that person is gone by the time of the answer, it is dropped: no message and no row put
    // back.
    if (!isPresent()) return;
    // "Not found": an earlier try has arrived, though its answer got lost.
    if (ok || status === 404) return showFlashMessage(t('notification_deleted'), 'success');
    animateRows();
    setDeleted((ids) => ids.filter((one) => one !== id));
    showFlashMessage(t('notification_not_deleted'), 'danger');
  };
  return { deleted, deleteRow };
}

export default function NotificationScreen({ route: { params } }: ScreenProps<NotificationParams>) {
  const { deleted, deleteRow } = useDeletion();
  // Places are numbered before the filter, so they serve as lasting keys. Of rows 0, 1 and 2,
  // deleting the middle one leaves 0 and 2; numbering afterwards would turn 2 into 1 and mix up
  // the rows.
  const rows = (params?.notifications ?? [])
    .map((notification, place) => ({ notification, place }))
    .filter(({ notification }) => !deleted.includes(notification.id));
  return (
    <View style={styles.page}>
      {rows.length === 0 ? (
        <NoNotifications />
      ) : (
        <LongList
          data={rows}
          keyOf={({ place }) => String(place)}
          renderRow={({ notification }) => (
            <NotificationRow notification={notification} onDelete={() => void deleteRow(notification.id)} />
          )}
        />
      )}
    </View>
  );
}

const NoNotifications = () => (
  <View style={styles.empty}>
    <PictureView picture={Images.noNotifications} size={180} />
    <AppText tKey="empty_notification_title" bold subheader centered />
    <AppText tKey="empty_notification_subtitle" lighter centered />
  </View>
);

/**
 * The empty state needs the page's `flex: 1` to be centred on the whole screen.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8, padding: Metrics.doubleSection },
});
