import { Clock } from 'backend/base/clock';
import type { Part } from 'backend/base/route';
import type { SentMessage, World } from 'backend/base/world';
import { findByEmail, type Member } from 'backend/person/members';
import { type NextAnswer, NextAnswers } from './nextAnswer';
import { type ScenarioName, scenarios } from './scenarios';

interface ReceivedRequest {
  method: string;
  path: string;
  query: Record<string, string | undefined>;
  headers: Record<string, string | string[] | undefined>;
  body: Record<string, unknown>;
  /** The parts of a form, in the order in which they came. */
  parts: Part[];
  raw: Buffer;
}

interface StreamRecord {
  topic: string;
  data: unknown;
  member: Member;
}

/** Acts as a member through the same requests that the app sends, with the same rules. Refusals are thrown. */
export type Actor = (request: string, body?: object) => Promise<unknown>;

/** What the server lends to its world. */
interface Lines {
  emit(uuid: string, event: string, payload: unknown): void;
  act(member: Member): Actor;
  disconnect(): void;
}

const LONGEST_TIMER = 2 ** 31 - 1;

/** Adds what tests and the controls at "/test" need: what the app has sent, the next answers, other people's acts. */
export class TestWorld implements World {
  readonly clock = new Clock(() => this.catchUp());
  readonly outbox: SentMessage[] = [];
  readonly states = new Map<object, unknown>();
  scenario: ScenarioName = 'default';
  /** What the app has asked for, oldest first. */
  readonly received: ReceivedRequest[] = [];
  /** What the app has sent by its event stream, oldest first. */
  readonly stream: StreamRecord[] = [];

  private readonly nextAnswers = new NextAnswers();
  /** What is still to happen by `later`, and at which instant. */
  private readonly waiting = new Map<() => void, string>();

  constructor(
    private readonly lines: Lines,
    scenario: ScenarioName,
  ) {
    this.reset(scenario);
  }

  /** `now` is when the scenario begins, in place of the real time. */
  reset(scenario: ScenarioName = this.scenario, now?: string): void {
    this.lines.disconnect();
    this.waiting.clear();
    this.clock.reset();
    if (now) this.clock.set(now);
    this.nextAnswers.clear();
    this.states.clear();
    for (const list of [this.outbox, this.received, this.stream]) list.length = 0;
    this.scenario = scenario;
    scenarios[scenario](this);
  }

  /** Throws when no member of the scenario has this e-mail address. */
  member(email: string): Member {
    const member = findByEmail(this, email);
    if (!member) throw new Error(`The scenario "${this.scenario}" has no member ${email}`);
    return member;
  }

  /** `await world.as(world.member('farid@korvi.test'))('PATCH /core/v1/reservation', { id, status: 'accepted' })` */
  as(member: Member): Actor {
    return this.lines.act(member);
  }

  /**
   * Says how the next such request is answered: `world.next('GET /core/v1/home').fail(503)`. The name may be a pattern,
   * "GET /core/v1/listings/:uuid". A second call is for the second request.
   */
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

  emit(uuid: string, event: string, payload: unknown): void {
    this.lines.emit(uuid, event, payload);
  }

  later(milliseconds: number, act: () => void): void {
    const happen = () => {
      if (this.waiting.delete(happen)) act();
    };
    this.waiting.set(happen, this.clock.in(milliseconds));
    // With a longer delay Node's timers would end at once. Nobody waits that long without turning the clock.
    if (milliseconds <= LONGEST_TIMER) setTimeout(happen, milliseconds).unref();
  }

  private catchUp(): void {
    const now = this.clock.in(0);
    const due = [...this.waiting].filter(([, instant]) => instant <= now);
    for (const [happen] of due.sort(([, one], [, other]) => one.localeCompare(other))) happen();
  }

  /** The newest message to a phone number or an e-mail address. */
  lastMessage(to: string): SentMessage | undefined {
    return this.outbox.findLast((message) => message.to === to);
  }
}
