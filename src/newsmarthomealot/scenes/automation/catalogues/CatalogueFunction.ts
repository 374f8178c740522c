/** What a device can be watched for, or told to do. */
export interface CatalogueFunction {
  /** The product's name. */
  deviceName: string;
  statusCode: string | number;
  statusName: string;
  /** A threshold: `Comparison.GREATER` or `Comparison.LESS`. */
  compareType?: number;
  isEvent?: 1;
  /** Thresholds and some events have none to choose from. */
  statusValues: CatalogueValue[];
}

export interface CatalogueValue {
  value: string | number | null;
  valueName: string;
  compareType?: number;
  /** The value travels as an object. */
  key?: string;
  /** Actions only: the attribute that the value is sent as, and what goes with it. */
  valueStatus?: string | null;
  virId?: string;
  airData?: string;
  /** A command of several parts. */
  values?: { value: string | number; valueStatus: string }[];
}

/** The functions of a product, which all carry its name. */
export const product = (
  deviceName: string,
  ...functions: Omit<CatalogueFunction, "deviceName">[]
): CatalogueFunction[] => functions.map(one => ({ deviceName, ...one }));

/** Values to choose from, each with its name. */
export const values = (...pairs: [value: string | number, valueName: string][]): CatalogueValue[] =>
  pairs.map(([value, valueName]) => ({ value, valueName }));
