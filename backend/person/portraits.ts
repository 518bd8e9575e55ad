/*
 * Gives each first name a portrait address and answers that address with a drawing made from the
 * table of looks. `personPicture` builds the address and `portraitRoute` reads the name back out
 * of it, so both sides meet in the lower-case keys of `portraits`. A name without an entry still
 * gets an address, but the route has nothing to draw for it.
 */
import { pictureRoute } from 'backend/pictures/drawings';
import { drawPerson } from 'tools/pictures/person';

/** What the seeded members look like, by first name. */
const portraits: Record<string, Parameters<typeof drawPerson>[0]> = {
  aina: { skin: 'honey', hair: 'hijab', hairColour: '#8552F2', shirt: '#5F56BE' },
  putri: { skin: 'tan', hair: 'long', shirt: '#D94F4F' },
  farid: { skin: 'tan', hair: 'short', beard: 'full', shirt: '#109999' },
  ling: { skin: 'fair', hair: 'bob', glasses: true, shirt: '#F2C230' },
  kavitha: { skin: 'brown', hair: 'bun', shirt: '#E0719B' },
  agus: { skin: 'tan', hair: 'parted', beard: 'moustache', shirt: '#4A7BD8' },
  wayan: { skin: 'brown', hair: 'curly', mood: 'laugh', shirt: '#F0F0F5', backdrop: '#BFE8E6' },
  nurul: { skin: 'honey', hair: 'hijab', hairColour: '#109999', shirt: '#0B7A7A' },
  dewi: { skin: 'tan', hair: 'ponytail', shirt: '#8552F2' },
  hafiz: { skin: 'brown', hair: 'quiff', shirt: '#555577' },
  mei: { skin: 'fair', hair: 'long', glasses: true, shirt: '#63C2AE' },
  arjun: { skin: 'deep', hair: 'short', beard: 'full', glasses: true, shirt: '#FFA100' },
  ravi: { skin: 'deep', hair: 'quiff', beard: 'moustache', shirt: '#8552F2' },
  izzat: { skin: 'honey', hair: 'parted', glasses: true, shirt: '#63C2AE' },
  nadia: { skin: 'honey', hair: 'hijab', hairColour: '#4A7BD8', shirt: '#F0F0F5' },
  daniel: { skin: 'fair', hair: 'short', glasses: true, shirt: '#109999' },
  suresh: { skin: 'deep', hair: 'curly', beard: 'full', shirt: '#F2C230' },
  rizky: { skin: 'tan', hair: 'quiff', shirt: '#D94F4F' },
  intan: { skin: 'tan', hair: 'bob', mood: 'laugh', shirt: '#8552F2' },
  siti: { skin: 'honey', hair: 'hijab', hairColour: '#E0719B', shirt: '#B84A74' },
};

/**
 * Lower case because the table's keys are: "Aina" becomes `/picture/person/aina.svg`, which finds
 * `aina`.
 */
export const personPicture = (firstName: string) => `/picture/person/${firstName.toLowerCase()}.svg`;

export const portraitRoute = pictureRoute('person', (name) => {
  // The name comes from the request, so a plain index would also find inherited properties:
  // "constructor" would reach `drawPerson` as a look.
  const look = Object.hasOwn(portraits, name) ? portraits[name] : undefined;
  return look && drawPerson(look);
});
