export type Kept<Row> = Row & { pk: number };

/** Records that belong to users, newest first. They are looked up by their owner, so nobody reaches another's. */
export class OwnedRows<Row extends { userPk: number | null }> {
  all: Kept<Row>[] = [];

  constructor(
    private nextPk: number,
    oldestFirst: Row[] = [],
  ) {
    for (const row of oldestFirst) this.add(row);
  }

  add(row: Row) {
    const kept = { ...row, pk: this.nextPk++ };
    this.all.unshift(kept);
    return kept;
  }

  of(userPk: number | null) {
    return userPk === null ? [] : this.all.filter((row) => row.userPk === userPk);
  }

  find(userPk: number | null, pk: number | string | undefined) {
    return this.of(userPk).find((row) => String(row.pk) === String(pk));
  }

  remove(...rows: Kept<Row>[]) {
    this.all = this.all.filter((row) => !rows.includes(row));
  }

  forget(userPk: number) {
    this.remove(...this.of(userPk));
  }
}
