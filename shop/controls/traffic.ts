import type { IncomingHttpHeaders } from 'node:http';
import type { Body } from '@/shop/http/body';
import type { Target } from '@/shop/http/target';
import { isoInstant } from '@/shop/values/dates';
import { maskHeaders, maskQuery, maskValues } from './masking';

/** What is left out matches everything; `path` matches from the beginning. */
export interface RequestFilter {
  method?: string;
  path?: string;
}

export interface Delay extends RequestFilter {
  ms: number;
}

export interface ArrangedResponse extends RequestFilter {
  times?: number;
  status?: number;
  /** A text is sent as HTML. */
  body?: unknown;
}

export interface Failure extends ArrangedResponse {
  /** Closes the connection without an answer. */
  drop?: boolean;
  /** The shop deals with the request all the same. */
  isCarriedOut?: boolean;
}

export interface LoggedRequest {
  id: number;
  time: string;
  method: string;
  path: string;
  query: string;
  headers: Record<string, string>;
  body: unknown;
  /** `null` while there is no answer, and for a dropped connection. */
  status: number | null;
}

const matches = ({ method, path = '' }: RequestFilter, request: Required<RequestFilter>) =>
  (!method || method.toUpperCase() === request.method) && request.path.startsWith(path);

/** The requests of one shop, and what tests have arranged for those to come. */
export class Traffic {
  private log: LoggedRequest[] = [];
  private lastId = 0;
  private delays: Delay[] = [];
  private readonly failures: (Failure & { times: number })[] = [];
  private readonly holds = new Set<RequestFilter & { released: Promise<void> }>();

  requests(filter: RequestFilter = {}) {
    return this.log.filter((request) => matches(filter, request));
  }

  clearRequests() {
    this.log = [];
  }

  /** Takes the place of the delays that it covers; 0 ms only ends them. */
  delay(delay: Delay) {
    this.delays = this.delays.filter(({ method = '', path = '' }) => !matches(delay, { method: method.toUpperCase(), path }));
    if (delay.ms > 0) this.delays.push(delay);
  }

  /** What it gives back ends the failure before its `times` are used up. */
  fail(failure: Failure) {
    const arranged = { ...failure, times: failure.times ?? 1 };
    this.failures.push(arranged);
    return () => {
      arranged.times = 0;
    };
  }

  hold(filter: RequestFilter) {
    let release = () => {};
    const released = new Promise<void>((resolve) => {
      release = resolve;
    });
    this.holds.add({ ...filter, released });
    return release;
  }

  /** Notes a request, and tells what was arranged for it. */
  receive(target: Target, headers: IncomingHttpHeaders, body: Body) {
    const entry: LoggedRequest = {
      id: ++this.lastId,
      time: isoInstant(new Date()),
      method: target.method,
      path: target.path,
      query: maskQuery(target.search),
      headers: maskHeaders(headers),
      body: maskValues(body.values),
      status: null,
    };
    this.log.push(entry);

    // A preflight is the browser's own request: it must not use up what is meant for the one that follows.
    const applies = (filter: RequestFilter) => target.method !== 'OPTIONS' && matches(filter, target);
    const failure = this.failures.find((one) => one.times > 0 && applies(one));
    if (failure) failure.times -= 1;
    const hold = [...this.holds].find(applies);
    if (hold) this.holds.delete(hold);
    const ms = this.delays.findLast(applies)?.ms;
    const due = Promise.all([hold?.released, ms && new Promise((resolve) => setTimeout(resolve, ms).unref())]);
    return { entry, failure, due };
  }
}
