/*
 * Holds the testimonials of guests as fixed data and offers a picker that draws a random selection
 * from any list. The list is readonly and the picker works on a copy, so repeated draws start from
 * the same full list.
 */
import { Images } from 'App/ui/theme/images';
import type { Picture } from 'App/ui/theme/images/picture';

export interface GuestTestimonial {
  picture: Picture;
  name: string;
  /** The guest's own words, not translated. */
  review: string;
  /**
   * Plain text, not a date to parse or sort by: some months are shortened ("Jan 2026"), others are
   * written out ("March 2026").
   */
  time: string;
}

export const guestTestimonials: readonly GuestTestimonial[] = [
  {
    picture: Images.aina,
    name: 'Aina',
    review:
      'Booked on Friday night, picked up on Saturday morning. The car was spotless and smelled of pandan 😄',
    time: 'March 2026',
  },
  {
    picture: Images.farhan,
    name: 'Farhan',
    review: 'Kereta bersih, minyak penuh, tuan kereta pun ramah. Senang cerita, memang akan sewa lagi!',
    time: 'Jan 2026',
  },
  {
    picture: Images.jiahui,
    name: 'Jia Hui',
    review:
      'We were three families on one road trip to Ipoh. The MPV had room for everyone, and for all the pomelos on the way back.',
    time: 'February 2026',
  },
  {
    picture: Images.priya,
    name: 'Priya',
    review:
      'I wanted to try an electric car before buying one. A weekend with Korvi told me more than any showroom.',
    time: 'Aug 2026',
  },
  {
    picture: Images.hakim,
    name: 'Hakim',
    review:
      'Balik kampung tanpa pening kepala. Gambar sebelum dan selepas buat saya rasa tenang sepanjang jalan 🙏',
    time: 'April 2026',
  },
  {
    picture: Images.melissa,
    name: 'Melissa',
    review:
      'Landed in Kota Kinabalu at midnight and the car was waiting at the airport. Could not be easier.',
    time: 'June 2026',
  },
  {
    picture: Images.weijie,
    name: 'Wei Jie',
    review:
      'My own car was in the workshop for two weeks. This was cheaper than e-hailing and a lot more fun.',
    time: 'May 2026',
  },
  {
    picture: Images.nurul,
    name: 'Nurul',
    review: 'Tuan kereta siap pasangkan kerusi bayi untuk anak saya. Terima kasih! ❤️',
    time: 'Sept 2026',
  },
  {
    picture: Images.kavitha,
    name: 'Kavitha',
    review:
      'The host answered all my questions within minutes. I drove off feeling that I knew the car already.',
    time: 'July 2026',
  },
  {
    picture: Images.azlan,
    name: 'Azlan',
    review: 'Sewa pikap untuk pindah rumah. Dua trip, siap. Harga pun berbaloi.',
    time: 'Oct 2026',
  },
  {
    picture: Images.daniel,
    name: 'Daniel',
    review: 'Cameron Highlands, windows down, good music 🎶 Returning the car took five minutes.',
    time: 'August 2026',
  },
  {
    picture: Images.suraya,
    name: 'Suraya',
    review:
      'First time renting from a person and not from a counter. No queue, no paper, no surprises on the bill.',
    time: 'November 2026',
  },
];

/** Picks `count` different items at random. */
export function pickSome<T>(items: readonly T[], count: number, random: () => number = Math.random): T[] {
  // Each draw removes an item, so the draws need a copy. Without it the caller's list would
  // shrink.
  const left = [...items];
  // The number of draws is fixed before the first removal, while the index range shrinks with
  // `left`. For [1, 2, 3, 4, 5], a count of 4 and a constant 0.5, the indexes are 2, 2, 1, 1 and
  // the result is [3, 4, 2, 5]. `random` must stay below 1: at 1 the index is past the end, splice
  // gives [] and flat drops it, so an item is missing.
  return Array.from({ length: Math.min(count, left.length) }, () =>
    left.splice(Math.floor(random() * left.length), 1),
  ).flat();
}
