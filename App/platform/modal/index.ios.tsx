import { createContext, useContext, useLayoutEffect, useRef, useState } from 'react';
import { SystemWindow } from './SystemWindow';
import type { ModalPort, ModalWindowProps } from './types';
import { hasCome, hasGone, type PiledWindow, remove, want } from './windowPile';

const Around = createContext<PiledWindow | null>(null);

function WindowInTurn({ visible, children, ...props }: ModalWindowProps) {
  const around = useContext(Around);
  const [isShown, show] = useState(false);
  const [window] = useState((): PiledWindow => ({ around, show, isWanted: false, step: 'away' }));
  useLayoutEffect(() => want(window, visible), [window, visible]);
  useLayoutEffect(() => () => remove(window), [window]);

  // Windows inside of this one go first, also those that its owner has taken out in the same step.
  const content = useRef(children);
  if (visible || !isShown) content.current = children;
  return (
    <Around value={window}>
      <SystemWindow
        {...props}
        visible={isShown}
        // Without a fade an inner window is gone at once: a page may close, and take all its windows away in one step.
        animationType={around ? 'none' : 'fade'}
        onShow={() => hasCome(window)}
        onDismiss={() => hasGone(window)}
      >
        {content.current}
      </SystemWindow>
    </Around>
  );
}

const port: ModalPort = { ModalWindow: WindowInTurn };

export const { ModalWindow } = port;
