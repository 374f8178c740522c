/** How a brand's door lock is made ready to be found by a gateway. */
export interface LockPairingInstruction {
  name: string;
  instruction: string;
}

export const lockPairingInstructions: LockPairingInstruction[] = [
  {
    name: "青松沃德",
    instruction: `
门锁入网步骤：

步骤1：触摸门锁键盘将其唤醒，先按数字键3，再按#键；听到语音提示“请输入管理员密码”后，输入管理员密码，门锁随后提示“请按网关入网键”。

步骤2：回到App的添加门锁页面，点击【开始添加】。添加成功时，门锁会播报“入网成功”。
（门锁的入网状态只保持约1分钟，超时后请从步骤1重新操作。）

温馨提示：App开锁密码只能是6位数字，超过6位时App会提示操作失败。`,
  },
  {
    name: "樱花智能门锁",
    instruction: `
门锁入网步骤：

步骤1：打开门锁背面的电池盖，装入电池，长按Reset键5秒，直到门锁播报初始化成功。

步骤2：长按#键2秒，按语音提示录入管理员指纹。
（以后再次长按#键，可以添加其他家庭成员的指纹。）

步骤3：长按数字键8两秒，验证管理员指纹，再按数字键1，门锁即进入入网状态。

步骤4：返回添加门锁的页面，点击【开始添加】，网关与门锁会自动组网。请耐心等待，连接页面上出现这把门锁时，即添加成功。

温馨提示：远程开锁前，请门外的访客先按数字键8，再按#键，将门锁唤醒。`,
  },
];
