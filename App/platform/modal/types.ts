import type { ComponentType, ReactNode } from 'react';

export interface ModalWindowProps {
  visible: boolean;
  /** Called by the back button, Escape and a press beside the column. The window stays until `visible` is false. */
  onClose: () => void;
  /** What the window is about, for screen readers. */
  label?: string;
  /** The column that the window fills on wide screens. */
  maxWidth: number;
  children: ReactNode;
}

export interface ModalPort {
  /** A dimmed layer over the whole app that keeps focus and screen readers inside. */
  ModalWindow: ComponentType<ModalWindowProps>;
}
