import { looking } from 'App/requests/looking';
import type { BookingInspection } from 'App/services/records';

interface Following {
  /** Null when it could not be read. */
  read: () => Promise<BookingInspection | null>;
  /** The host has accepted or rejected it. */
  onAnswer: (inspection: BookingInspection) => void;
}

/** Reads an inspection again and again until its host has answered. */
export const following = ({ read, onAnswer }: Following) =>
  looking({
    read: async () => {
      const inspection = await read();
      return inspection?.status === 'pending' ? null : inspection;
    },
    onFound: onAnswer,
  });
