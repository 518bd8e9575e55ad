/** Phones have the real services. */
export function DevPanel() {
  return null;
}
