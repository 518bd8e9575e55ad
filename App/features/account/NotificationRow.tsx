/*
 * Draws one notification as a sideways scroller with two parts, the message and a delete button.
 * The message is as wide as the column, so the button starts just outside the view and is reached
 * by scrolling. Swipe, mouse and keyboard focus all end in the same two positions, closed at 0 and
 * open at `BUTTON`. Deleting itself is left to the parent.
 */
import { useT } from 'App/base/translations/Translator';
import type { NotificationRecord } from 'App/services/records';
import { Tappable } from 'App/ui/buttons/Tappable';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { useColumnWidth } from 'App/ui/theme/scale';
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

interface NotificationRowProps {
  notification: NotificationRecord;
  onDelete: () => void;
}

/** A swipe to the left brings the button to delete into view. So does a mouse over the row, or the focus on the button. */
export function NotificationRow({ notification, onDelete }: NotificationRowProps) {
  const t = useT();
  // Has to match the visible width of the scroller. With 375, the content is 375 + 75 = 450 wide,
  // so it can scroll by exactly 75, the width of the button.
  const width = useColumnWidth();
  const scroller = useRef<ScrollView>(null);
  // Also runs when the button gets the focus, so keyboard users do not land on something out of
  // view. Before the scroller is mounted, the call does nothing.
  const open = () => scroller.current?.scrollTo({ x: BUTTON });
  const close = () => scroller.current?.scrollTo({ x: 0 });
  return (
    <View
      onPointerEnter={({ nativeEvent }) => nativeEvent.pointerType === 'mouse' && open()}
      onPointerLeave={({ nativeEvent }) => nativeEvent.pointerType === 'mouse' && close()}
    >
      <ScrollView
        ref={scroller}
        horizontal
        // Browsers stop at the button by this, phones by the offsets.
        pagingEnabled
        snapToOffsets={[0, BUTTON]}
        bounces={false}
        overScrollMode="never"
        showsHorizontalScrollIndicator={false}
      >
        <Front notification={notification} width={width} />
        <Tappable
          accessibilityLabel={`${t('delete_label')}: ${notification.title}`}
          onPress={onDelete}
          onFocus={open}
          onBlur={close}
          style={styles.button}
        >
          <PictureView picture={Images.delete} />
          <AppText tKey="delete_label" white bold small uppercase />
        </Tappable>
      </ScrollView>
    </View>
  );
}

/**
 * A `read` row gets another background and an `unread` one a red dot; a record with any other
 * status gets neither.
 */
function Front({ notification, width }: Pick<NotificationRowProps, 'notification'> & { width: number }) {
  // The texts get a fixed width, the row's less `BESIDE_TEXTS`: 375 - 150 = 225. The date then
  // takes what is left over.
  const { title, text, date, status } = notification;
  return (
    <View style={[styles.front, status === 'read' && styles.read, { width }]}>
      <View>
        {status === 'unread' && <View style={styles.dot} />}
        <PictureView picture={Images.noti} />
      </View>
      <View style={{ width: width - BESIDE_TEXTS }}>
        <AppText caption bold>
          {title}
        </AppText>
        <AppText caption lighter numberOfLines={4}>
          {text}
        </AppText>
      </View>
      <AppText fs={11} color={Colors.grey} alignRight style={styles.date}>
        {date}
      </AppText>
    </View>
  );
}

/**
 * Both the button's width and the offset at which the row counts as open. If the two differed, the
 * row would stop with the button cut off or short of its end.
 */
const BUTTON = 75;
/** Width of the icon, the date and all gaps. */
const BESIDE_TEXTS = 150;

/**
 * The dot is placed absolutely, 9 to the left of the icon, so the icon stays put when the dot
 * goes.
 */
const styles = StyleSheet.create({
  front: {
    flexDirection: 'row',
    gap: 12,
    padding: Metrics.section,
    borderBottomWidth: 1,
    borderBottomColor: Colors.snow,
    backgroundColor: Colors.lightGreyLighter,
  },
  read: { backgroundColor: Colors.lightGreyLight },
  dot: {
    position: 'absolute',
    top: 0,
    left: -9,
    width: 7,
    height: 7,
    borderRadius: 4,
    backgroundColor: Colors.error,
  },
  date: { flex: 1 },
  button: {
    // Browsers put a box around each part of a scroller that stops by itself.
    flexGrow: 1,
    width: BUTTON,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    backgroundColor: Colors.error,
  },
});
