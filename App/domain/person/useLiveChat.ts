import { initSupportChat } from 'App/context/supportChat';
import { logEvent } from 'App/services/analytics';
import { useLater } from 'App/ui/pages/useLater';
import { useState } from 'react';

/** Milliseconds: phones can't open the chat while a sheet is still closing. */
const SHEET_CLOSES_WITHIN = 500;

function askAboutCar(): void {
  logEvent({ key: 'car_details_screen_livechat' }, ['firebase']);
  initSupportChat();
}

/** Opens the support chat by `start`, once the sheet with its button has closed. */
export function useLiveChat(start: () => unknown = askAboutCar) {
  const later = useLater();
  const [isOpening, setOpening] = useState(false);
  const open = () => {
    setOpening(true);
    later(SHEET_CLOSES_WITHIN, () => {
      setOpening(false);
      start();
    });
  };
  return { isOpening, open };
}
