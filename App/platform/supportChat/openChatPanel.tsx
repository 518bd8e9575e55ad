/*
 * Mounts the chat panel in an element and React root of its own, and clears both away before its
 * promise tells the caller that the panel was closed.
 */
import { createRoot } from 'react-dom/client';
import { ChatPanel } from './ChatPanel';

/** Resolves when the person has closed the panel. */
export function openChatPanel(messages: readonly string[], onSend: (text: string) => void): Promise<void> {
  const host = document.body.appendChild(document.createElement('div'));
  const root = createRoot(host);
  return new Promise((resolve) => {
    const onClosed = () => {
      root.unmount();
      host.remove();
      resolve();
    };
    root.render(<ChatPanel messages={messages} onSend={onSend} onClosed={onClosed} />);
  });
}
