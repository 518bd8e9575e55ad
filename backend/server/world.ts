import type { AppSettings, CountryCode } from 'App/services/records';
import type { Booking } from '../booking';
import type { Car } from '../car';
import { findByEmail, type Member } from '../member';
import { type ScenarioName, scenarios } from '../scenarios';
import type { Token } from '../tokens';
import type { Part } from './body';
import { Clock } from './clock';
import { type NextAnswer, NextAnswers } from './nextAnswer';

export interface ReceivedRequest {
  method: string;
  path: string;
  query: Record<string, string | undefined>;
  headers: Record<string, string | string[] | undefined>;
  body: Record<string, unknown>;
  /** The parts of a form, in the order in which they came. */
  parts: Part[];
  raw: Buffer;
}

/** What a person would find in their text messages and mails. */
export interface Message {
  to: string;
  kind: 'code' | 'reset-link' | 'magic-link';
  code?: string;
  token?: string;
  uid?: string;
}

export interface StreamRecord {
  topic: string;
  data: unknown;
  member: Member;
}

export interface StoredFile {
  type: string;
  bytes: Buffer;
  /** Who has sent it. */
  owner?: Member;
}

/** Acts as a member through the same requests that the app sends, with the same rules. Refusals are thrown. */
export type Actor = (request: string, body?: object) => Promise<unknown>;

/** Everything that the operator's services know, in memory. */
export class World {
  readonly clock = new Clock();
  scenario: ScenarioName = 'default';
  members: Member[] = [];
  cars: Car[] = [];
  bookings: Booking[] = [];
  tokens: Token[] = [];
  /** What differs from the usual app settings: `world.settings.latestAppVersion = '9.0.0'`. */
  settings: Partial<AppSettings> = {};
  /** How long a new sign-in lasts. */
  tokenDays = 60;
  /** Where the caller's network address seems to be. */
  callerCountry: CountryCode = 'MY';
  files = new Map<string, StoredFile>();
  outbox: Message[] = [];
  received: ReceivedRequest[] = [];
  stream: StreamRecord[] = [];

  private nextAnswers = new NextAnswers();
  private areas = new Map<object, unknown>();

  constructor(
    private readonly server: {
      emit(member: Member, event: string, payload: unknown): void;
      act(member: Member): Actor;
      disconnect(): void;
    },
    scenario: ScenarioName,
  ) {
    this.reset(scenario);
  }

  reset(scenario: ScenarioName = this.scenario): void {
    this.server.disconnect();
    this.clock.reset();
    this.nextAnswers.clear();
    this.areas.clear();
    this.files.clear();
    for (const list of [this.members, this.cars, this.bookings, this.tokens, this.outbox]) list.length = 0;
    for (const list of [this.received, this.stream]) list.length = 0;
    this.settings = {};
    this.tokenDays = 60;
    this.callerCountry = 'MY';
    this.scenario = scenario;
    scenarios[scenario](this);
  }

  /** The member with this e-mail address; a wrong address is the caller's mistake. */
  member(email: string): Member {
    const member = findByEmail(this, email);
    if (!member) throw new Error(`The scenario "${this.scenario}" has no member ${email}`);
    return member;
  }

  /** Steers the next request to "GET /core/v1/home" or "GET /core/v1/listings/:uuid"; more calls queue up. */
  next(request: string): NextAnswer {
    return this.nextAnswers.add(request);
  }

  answerAsUsual(): void {
    this.nextAnswers.clear();
  }

  takeNext(method: string, path: string, pattern: string): NextAnswer | undefined {
    return this.nextAnswers.take(method, path, pattern);
  }

  /** The requests "POST /core/v1/auth/login" that the app has sent, oldest first. */
  sent(request: string): ReceivedRequest[] {
    return this.received.filter(({ method, path }) => `${method} ${path}` === request);
  }

  /** `await world.as(world.member('farid@korvi.test'))('PATCH /core/v1/reservation', { id, status: 'accepted' })` */
  as(member: Member): Actor {
    return this.server.act(member);
  }

  /** Sends to the member's open sockets. */
  emit(member: Member, event: string, payload: unknown): void {
    this.server.emit(member, event, payload);
  }

  /** The newest message to a phone number or an e-mail address. */
  lastMessage(to: string): Message | undefined {
    return this.outbox.findLast((message) => message.to === to);
  }

  areaState<T>(key: object, create: () => T): T {
    if (!this.areas.has(key)) this.areas.set(key, create());
    return this.areas.get(key) as T;
  }
}
