import { onBackButton } from 'App/platform/backButton';
import { ignoreQuickTap } from 'App/platform/taps';
import { type CSSProperties, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { createPortal } from 'react-dom';
import { onPressBeside } from './pressBeside';
import type { ModalPort, ModalWindowProps } from './types';

const DIM = 'rgba(0, 0, 0, 0.5)';

function OpenWindow({ onClose, label, maxWidth, children }: ModalWindowProps) {
  const dialog = useRef<HTMLDialogElement>(null);
  const close = useRef(onClose);
  close.current = onClose;
  const [open, setOpen] = useState(false);

  useLayoutEffect(() => {
    const element = dialog.current;
    if (element) onPressBeside(element, () => close.current());
    element?.showModal();
    // Draws the children only now: no field can take the focus in a closed dialog.
    setOpen(true);
    ignoreQuickTap();
    return () => {
      element?.close();
      ignoreQuickTap();
    };
  }, []);

  useEffect(
    () =>
      onBackButton(() => {
        close.current();
        return true;
      }),
    [],
  );

  return (
    <dialog
      ref={dialog}
      className="full-height"
      aria-label={label}
      style={{ ...styles.window, maxWidth }}
      onCancel={(event) => {
        event.preventDefault();
        close.current();
      }}
      onClose={() => {
        // At the second Escape browsers close a dialog even if the page refuses. Only its owner may: so it opens again.
        if (!dialog.current) return;
        dialog.current.showModal();
        close.current();
      }}
    >
      {open && children}
    </dialog>
  );
}

const styles = {
  window: {
    display: 'flex',
    flexDirection: 'column',
    boxSizing: 'border-box',
    width: '100%',
    maxHeight: 'none',
    margin: '0 auto',
    padding: 0,
    border: 0,
    outline: 'none',
    overflow: 'hidden',
    background: DIM,
    // Dims the page beside the column, too.
    boxShadow: `0 0 0 100vmax ${DIM}`,
  },
} as const satisfies Record<string, CSSProperties>;

const port: ModalPort = {
  ModalWindow: (props) => (props.visible ? createPortal(<OpenWindow {...props} />, document.body) : null),
};

export const { ModalWindow } = port;
