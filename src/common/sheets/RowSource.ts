/** The rows that an owner hands to a list sheet. A source stays as it is; other rows make another source. */
export class RowSource<Row> {
  constructor(readonly rows: readonly Row[] = []) {}

  cloneWithRows(rows: readonly Row[]): RowSource<Row> {
    return new RowSource(rows);
  }

  getRowCount(): number {
    return this.rows.length;
  }
}
