/** What one coming request gets instead of its usual answer. The calls can be chained: `.delay(500).fail(503)`. */
export class NextAnswer {
  milliseconds = 0;
  held: Promise<void> | null = null;
  dropped = false;
  lasts = false;
  fixed: { status: number; body?: unknown } | null = null;

  /** Without another call, the request is handled at once and its answer comes late. */
  delay(milliseconds: number): this {
    this.milliseconds = milliseconds;
    return this;
  }

  /** As `delay`, until somebody calls the function that this one answers with. */
  hold(): () => void {
    let letGo = () => {};
    this.held = new Promise((resolve) => {
      letGo = resolve;
    });
    return () => letGo();
  }

  fail(status: number, body: unknown = { message: 'This request was made to fail' }): this {
    this.fixed = { status, body };
    return this;
  }

  answer(body: unknown): this {
    this.fixed = { status: 200, body };
    return this;
  }

  /** Cuts the connection, as a lost network does. */
  drop(): this {
    this.dropped = true;
    return this;
  }

  /** For all such requests, until `world.answerAsUsual()`. */
  always(): this {
    this.lasts = true;
    return this;
  }
}

/** A queue for each request, by its name ("GET /core/v1/home") or its pattern ("GET /core/v1/listings/:uuid"). */
export class NextAnswers {
  private queues = new Map<string, NextAnswer[]>();

  add(request: string): NextAnswer {
    const next = new NextAnswer();
    this.queues.set(request, [...(this.queues.get(request) ?? []), next]);
    return next;
  }

  take(method: string, path: string, pattern: string): NextAnswer | undefined {
    const queue = [path, pattern]
      .map((name) => this.queues.get(`${method} ${name}`))
      .find((answers) => answers?.length);
    return queue?.[0]?.lasts ? queue[0] : queue?.shift();
  }

  clear(): void {
    this.queues.clear();
  }
}
