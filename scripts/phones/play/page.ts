import type { Dialog } from './dialogs';
import { type Placed, type View, walkViews } from './views';

/** The second is a text in a text, such as a link. */
const isText = ({ type }: View) => type === 'RCTText' || type === 'RCTVirtualText';
export const isField = ({ type }: View) => /TextInput/.test(type);
export const isWindow = ({ type }: View) => /ModalHostView/.test(type);

/** Something that a finger, or a screen reader, takes as one thing. */
export const isControl = (view: View) =>
  isText(view) ? roleOf(view) !== undefined : view.props.accessible === true;

const labelOf = ({ props }: View) => (props.accessibilityLabel ?? props['aria-label']) as string | undefined;
const roleOf = ({ props }: View) => (props.role ?? props.accessibilityRole) as string | undefined;

const textOf = (view: View): string =>
  view.type === 'RCTRawText' ? String(view.props.text) : view.children.map(textOf).join('');

export const hasText = (tree: View[], text: string) => tree.some((view) => textOf(view).includes(text));

/** As a screen reader says it: the label, else all texts inside. */
export const nameOf = (view: View): string =>
  labelOf(view) ??
  (isText(view)
    ? textOf(view)
    : view.children
        .map(nameOf)
        .filter((name) => name !== '')
        .join(' '));

const isHidden = ({ props }: View) =>
  props.display === 'none' ||
  props.accessibilityElementsHidden === true ||
  props.importantForAccessibility === 'no-hide-descendants';

/** Of a pile of pages only the upper one is seen, of tabs the chosen one. */
function shownChildren({ type, children }: View): View[] {
  if (/ScreenStack$/.test(type)) return children.filter((child) => /Screen$/.test(child.type)).slice(-1);
  if (/ScreenContainer$|NavigationContainer$/.test(type))
    return children.filter((child) => child.props.activityState !== 0);
  return children;
}

const showOnly = (views: View[]): View[] =>
  views
    .filter((view) => !isHidden(view))
    .map((view) => ({ ...view, children: showOnly(shownChildren(view)) }));

/** What a person sees now: the page, or the window on top of it. */
export function seeViews(tree: View[]): Placed[] {
  const shown = [...walkViews(showOnly(tree))];
  const window = shown.findLast(([view]) => isWindow(view))?.[0];
  return window ? [...walkViews([window])] : shown;
}

function writeView([view, around]: Placed): string | undefined {
  const { props } = view;
  if (isField(view)) return `[field ${labelOf(view) ?? props.placeholder}] ${props.text ?? ''}`;
  const role = roleOf(view);
  const isPart = around.some((parent) => isText(parent) || isControl(parent));
  if (isText(view)) return isPart && !role ? undefined : `${role ? `[${role}] ` : ''}${textOf(view)}`;
  if (!role && !isControl(view) && !labelOf(view)) return undefined;
  const states = Object.entries(props.accessibilityState ?? {}).flatMap(([name, isOn]) => (isOn ? name : []));
  // What is one control to a finger is read as a whole.
  const name = isControl(view) ? nameOf(view) : (labelOf(view) ?? '');
  return `[${[role ?? 'view', ...states].join(', ')}] ${name}`.trimEnd();
}

/** A line for each control and text. */
export function readPage(tree: View[], dialog: Dialog | null): string {
  const lines = dialog
    ? [...dialog.texts, ...dialog.choices.map(({ text }) => `[button] ${text}`)]
    : seeViews(tree).map(writeView);
  return lines.filter((line) => line !== undefined).join('\n');
}
