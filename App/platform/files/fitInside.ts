interface Size {
  width: number;
  height: number;
}

/** The largest size of the same proportions inside the box; nothing is enlarged. */
export function fitInside({ width, height }: Size, box: Size): Size {
  const factor = Math.min(1, box.width / width, box.height / height);
  return { width: Math.round(width * factor), height: Math.round(height * factor) };
}
