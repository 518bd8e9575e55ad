/*
 * Paints the views of `QrCode` into a pixel buffer and has a decoder read it.
 */
import { render, screen } from '@testing-library/react';
import decodeQR from 'qr/decode.js';
import { QrCode } from './QrCode';

const SIZE = 160;
const EDGE = 20;
/**
 * 160 and a white edge of 20 on both sides make 200.
 */
const WIDTH = SIZE + 2 * EDGE;

test('a camera can read the code that is drawn', () => {
  render(<QrCode value="car_inspection:42" size={SIZE} label="code" />);
  const data = new Uint8Array(WIDTH * WIDTH * 4).fill(255);
  for (const child of screen.getByRole('img').children) {
    const { top, left, width, height } = getComputedStyle(child);
    const [y = 0, x = 0, across = 0, down = 0] = [top, left, width, height].map(Number.parseFloat);
    for (let line = y + EDGE; line < y + EDGE + down; line += 1) {
      const start = (line * WIDTH + x + EDGE) * 4;
      for (let pixel = 0; pixel < across; pixel += 1) data.set([0, 0, 0], start + pixel * 4);
    }
  }
  expect(decodeQR({ width: WIDTH, height: WIDTH, data })).toBe('car_inspection:42');
});
