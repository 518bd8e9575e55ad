/*
 * Holds the testimonials of hosts in two fixed lists and picks one by country code. Both lists
 * have the same shape, so a caller can show either without knowing which country it got.
 */
import { Images } from 'App/ui/theme/images';
import type { Picture } from 'App/ui/theme/images/picture';

export interface HostTestimonial {
  title: string;
  /** The host's own words, not translated. */
  description: string;
  img: Picture;
}

/**
 * Also the fallback for countries that have no list of their own.
 */
const malaysian: readonly HostTestimonial[] = [
  {
    title: 'Rahman, 41',
    description:
      'My sedan used to sleep in the porch from Monday to Friday. Now it pays for its own loan, and I still have it back for the weekend.',
    img: Images.guestHost1,
  },
  {
    title: 'Salmah, 36',
    description:
      'I choose who drives my car and we talk before I accept. Some of my guests have become friends.',
    img: Images.guestHost2,
  },
  {
    title: 'Jason, 29',
    description:
      'I started with one SUV to cover the insurance. A year later I have three cars and a small business that I run from my phone.',
    img: Images.guestHost3,
  },
];

const indonesian: readonly HostTestimonial[] = [
  {
    title: 'Dewi',
    description:
      'Families who come to Bali need space. My MPV takes them around the island while I work, and it earns more than my old parking spot cost.',
    img: Images.dewi,
  },
  {
    title: 'Rizky',
    description:
      'I take the train to work in Jakarta. My car meets new people on weekdays and takes me out on Sundays.',
    img: Images.rizky,
  },
  {
    title: 'Wayan',
    description:
      'The tracker lets me sleep well. I can see that my car is fine, even when it is on the other side of the mountain.',
    img: Images.wayan,
  },
];

/**
 * The comparison is exact: 'ID' gives the Indonesian list, while 'MY', 'id' and undefined give the
 * Malaysian one. The shared array itself is returned, so sort or change a copy.
 */
export const hostTestimonials = (country: string | undefined) => (country === 'ID' ? indonesian : malaysian);
