/** The rows that an owner hands to a list sheet. A source stays as it is; other rows make another source. */
export class RowSource<Row> {
  readonly rows: readonly Row[];

  /** Servers send nothing in the place of an empty list. */
  constructor(rows?: readonly Row[] | null) {
    this.rows = rows ?? [];
  }

  cloneWithRows(rows?: readonly Row[] | null): RowSource<Row> {
    return new RowSource(rows);
  }

  getRowCount(): number {
    return this.rows.length;
  }
}
