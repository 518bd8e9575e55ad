/*
 * Finds the translation key of a label for an icon, so that a button without text can still be
 * announced. Several icons share a key where they mean the same, as the three that lead back do.
 * The lookup goes by the picture object itself, not by its name or drawing.
 */
import type { TextKey } from 'App/base/translations/en';
import { Images } from './';
import type { Picture } from './picture';

/** What screen readers say of buttons that show nothing but one of these icons. */
const labels = new Map<Picture, TextKey>([
  [Images.leftArrow, 'back_label'],
  [Images.leftArrowWhite, 'back_label'],
  [Images.leftAngle, 'back_label'],
  [Images.iconHeaderClose, 'close_label'],
  [Images.bigCross, 'close_label'],
  [Images.crossGrey, 'close_label'],
  [Images.crossWhite, 'close_label'],
  [Images.plus, 'add_label'],
  [Images.addIcon, 'add_label'],
  [Images.addPrimary, 'add_label'],
  [Images.edit, 'edit_label'],
  [Images.editWhite, 'edit_label'],
  [Images.delete, 'delete_label'],
  [Images.deleteGray, 'delete_label'],
  [Images.share, 'share_label'],
  [Images.shareDark, 'share_label'],
  [Images.search, 'search_label'],
  [Images.searchBlack, 'search_label'],
  [Images.filterSelected, 'filter_label'],
  [Images.filterUnselected, 'filter_label'],
  [Images.map, 'map_label'],
  [Images.mapPrimary, 'map_label'],
  [Images.hint, 'more_information_label'],
  [Images.hintGray, 'more_information_label'],
  [Images.info_circle, 'more_information_label'],
  [Images.questionMarkIcon, 'more_information_label'],
  [Images.bookmark, 'bookmark_label'],
  [Images.bookmarked, 'bookmark_label'],
  [Images.notification, 'notifications_label'],
  [Images.noti, 'notifications_label'],
  [Images.liveChatBtn, 'live_chat_label'],
  [Images.liveChat, 'live_chat_label'],
]);

/**
 * Pass the very object from `Images`: a copy with the same source and tint finds nothing. Without
 * an icon, or for one that is not in the map, the result is undefined, and the caller has to bring
 * its own label.
 */
export const iconLabel = (icon: Picture | undefined) => (icon ? labels.get(icon) : undefined);
