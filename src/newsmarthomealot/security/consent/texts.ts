// Words that the service's own screens and the dialogs of all community services share.

export const ALARM_SERVICE = "传感器布防发生报警，同步通知到小区物业";
export const ALARM_EXPLAINED =
  "当家里发生传感器报警（发生浸水、可燃气体泄露、烟雾、火灾、非法侵入等危险），报警信息会同步推送到社区物业系统，物业人员收到通知后将更及时前往支援。避免您的财产和人身安全受到伤害。";
export const PRIVACY_LINK = "（遵循Corvane家居隐私保护条款）";
