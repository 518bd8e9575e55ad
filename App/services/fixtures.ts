/** Sample lists for work on a screen without a back end. */
const address = (path: string) => `https://code.example/api/${path}`;

/**
 * Each name becomes a key and a path of `root`: "user" gives the key "user_url" with a path ending
 * in "user{?page}". The braces there are plain text, as no "$" stands before them.
 */
const RESOURCES = [
  'current_user',
  'emails',
  'rate_limit',
  'user_search',
  'user',
  'followers',
  'following',
  'repositories',
  'repository',
  'repository_search',
  'code_search',
  'issues',
  'issue_search',
  'commits',
  'branches',
  'tags',
  'releases',
  'snippets',
  'public_snippets',
  'starred',
  'teams',
  'members',
  'events',
  'public_events',
  'feeds',
  'notifications',
  'keys',
  'labels',
  'milestones',
  'licences',
  'webhooks',
];

const root = Object.fromEntries(RESOURCES.map((name) => [`${name}_url`, address(`${name}{?page}`)]));

const core = { limit: 60, remaining: 42, reset: 1_767_225_600 };
const rate = { resources: { core, search: { limit: 10, remaining: 9, reset: core.reset } }, rate: core };

/**
 * Id and score follow from the place in the list, so they are the same on each run: the third
 * person has id 1002 and score 8.
 */
const person = (login: string, index: number) => ({
  login,
  id: 1000 + index,
  avatar_url: address(`avatars/${login}`),
  gravatar_id: '',
  url: address(`users/${login}`),
  html_url: `https://code.example/${login}`,
  followers_url: address(`users/${login}/followers`),
  gists_url: address(`users/${login}/gists`),
  repos_url: address(`users/${login}/repos`),
  events_url: address(`users/${login}/events`),
  type: 'User',
  site_admin: false,
  score: 10 - index,
});

/**
 * The count is taken from the logins given, so it always matches the items.
 */
const searchOf = (...logins: string[]) => ({
  total_count: logins.length,
  incomplete_results: false,
  items: logins.map(person),
});

const manyUsers = searchOf('aisyah', 'budi', 'chong', 'dewi', 'farid', 'kavitha', 'rizal');
const oneUser = searchOf('siti');

type CarRow = [name: string, score: number, counts: number, cost: number, location: string];

/**
 * The flags depend on the index, to give a mixture: car 0 is verified and instant, car 1 only
 * bookmarked, car 2 only verified, car 3 only instant.
 */
const sampleCar = ([carname, score, counts, cost, location]: CarRow, index: number) => ({
  carname,
  image: `https://pictures.example/cars/${index}.jpg`,
  isVerified: index % 2 === 0,
  isInstant: index % 3 === 0,
  isBookmark: index === 1,
  score,
  counts,
  cost,
  location,
});

const differentCars = (
  [
    ['Proton Saga 2018', 4, 12, 80, 'Taman Wahyu, Kuala Lumpur'],
    ['Perodua Myvi 2019', 5, 31, 95, 'Bangsar, Kuala Lumpur'],
    ['Honda City 2020', 4, 18, 150, 'Subang Jaya, Selangor'],
    ['Toyota Vios 2017', 3, 9, 130, 'Georgetown, Penang'],
    ['Mazda CX-5 2021', 2, 4, 340, 'Mont Kiara, Kuala Lumpur'],
  ] satisfies CarRow[]
).map(sampleCar);

const SHOWN = 21;
/**
 * Indexes 0 to 4 give the five different cars. From 5 to 20 the lookup finds nothing and the first
 * car is used again, as the very same object, so nothing in those items tells them apart.
 */
const cars = {
  total_count: 7,
  items: Array.from({ length: SHOWN }, (_, index) => differentCars[index] ?? differentCars[0]),
};

/**
 * Mirrors the `ok` and `data` of a real answer, but is returned directly and not as a promise.
 */
const answer = <T>(data: T) => ({ ok: true, data }) as const;

export const FixtureApi = {
  getRoot: () => answer(root),
  getRate: () => answer(rate),
  // Case does not matter: "Aisyah" matches the first login and gives all seven users. Any other
  // name, or none, gives the single user.
  getUser: (name = '') => answer(name.toLowerCase() === manyUsers.items[0]?.login ? manyUsers : oneUser),
  getCars: () => answer(cars),
};
