import type { ComponentType } from 'react';

export interface ScannedCode {
  type: string;
  data: string;
}

export interface CodeScannerProps {
  /** The camera's picture stays, but no codes are read. */
  isResting: boolean;
  /** Called again and again while a QR code is in view. Set `isResting` once you have the right one. */
  onCode: (code: ScannedCode) => void;
  /** There is no camera, another program has it, or it may not be used. */
  onFailed: () => void;
}

export interface CodeScannerPort {
  /** What the back camera sees. Fills its parent, and reads QR codes only. */
  CodeScanner: ComponentType<CodeScannerProps>;
}
