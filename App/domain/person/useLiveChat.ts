import { initSupportChat } from 'App/context/supportChat';
import { logEvent } from 'App/services/analytics';
import { useLater } from 'App/ui/pages/useLater';
import { useState } from 'react';

/** Phones can't open the chat while a sheet is still on its way out. */
const SHEET_IS_GONE = 500;

function askAboutCar(): void {
  logEvent({ key: 'car_details_screen_livechat' }, ['firebase']);
  initSupportChat();
}

/** `start` opens the chat. */
export function useLiveChat(start: () => unknown = askAboutCar) {
  const later = useLater();
  const [isOpening, setOpening] = useState(false);
  const open = () => {
    setOpening(true);
    later(SHEET_IS_GONE, () => {
      setOpening(false);
      start();
    });
  };
  return { isOpening, open };
}
