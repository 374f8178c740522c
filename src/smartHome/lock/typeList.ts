export interface LockBrand {
  type: number;
  name: string;
}

/** The locks of ZigBee gateways whose waking is explained. */
export const zigbeeLocks: readonly LockBrand[] = [
  { type: 1, name: "汇泰龙门锁" },
  { type: 2, name: "青松沃德门锁" },
  { type: 3, name: "豪力士门锁" },
  { type: 4, name: "爱而福德门锁" },
];

/** In the cloud smart home there is one more. */
export const typeList: readonly LockBrand[] = [...zigbeeLocks, { type: 5, name: "樱花门锁" }];
