import type { ComponentType } from 'react';

export interface ScannedCode {
  type: string;
  data: string;
}

export interface CodeScannerProps {
  /** The picture stays, and nothing is read. */
  isResting: boolean;
  /** Comes again and again while a QR code is in view, and once for each of several: rest after the one you want. */
  onCode: (code: ScannedCode) => void;
  /** There is no camera, another program has it, or it may not be used. */
  onFailed: () => void;
}

export interface CodeScannerPort {
  /** What the back camera sees. Fills its parent, and reads QR codes only. */
  CodeScanner: ComponentType<CodeScannerProps>;
}
