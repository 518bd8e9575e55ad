/** Phones have the real services in place of those that the panel plays. */
export function DevPanel() {
  return null;
}
