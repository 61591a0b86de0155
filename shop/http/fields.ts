/**
 * Reads untrusted body values by type: a reader gives an empty or undefined result for a value of
 * the wrong kind instead of throwing, so routes decide what to refuse. Arrays do not count as
 * records.
 */
export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/**
 * Fifteen digits at most keep the number within what a double holds exactly. `'12'` gives 12,
 * while `'1.5'`, `'1e3'` and `' 12'` give undefined.
 */
export const wholeNumber = (value: unknown) =>
  (typeof value === 'string' || typeof value === 'number') && /^-?\d{1,15}$/.test(String(value)) ? Number(value) : undefined;

/** The fields of a request's body. Whatever a client sent, a reader gets the type that it asks for. */
export class Fields {
  private readonly values: Map<string, unknown>;

  constructor(values: unknown) {
    this.values = new Map(isRecord(values) ? Object.entries(values) : []);
  }

  has(name: string) {
    return this.values.has(name);
  }

  raw(name: string) {
    return this.values.get(name);
  }

  /** Empty when missing. */
  text(name: string) {
    const value = this.values.get(name);
    return typeof value === 'string' || typeof value === 'number' ? String(value) : '';
  }

  flag(name: string) {
    const value = this.values.get(name);
    return value === true || value === 'true';
  }

  integer(name: string) {
    return wholeNumber(this.values.get(name));
  }

  /**
   * A missing or wrong value gives a `Fields` without entries, so nested reads need no check.
   */
  record(name: string) {
    return new Fields(this.values.get(name));
  }

  list(name: string): unknown[] {
    const value = this.values.get(name);
    return Array.isArray(value) ? value : [];
  }
}
