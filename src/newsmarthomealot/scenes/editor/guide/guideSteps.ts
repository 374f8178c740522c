/** What the editor's guide explains, in this order. */
export const AIotCreateSceneGuideType = {
  AddCondition: "AddCondition",
  AddAction: "AddAction",
  DeleteAction: "DeleteAction",
  ValidTime: "ValidTime",
  EditSceneName: "EditSceneName",
} as const;
/**
 * Shares its name with the constant, so one import can serve as both value and type.
 */
export type AIotCreateSceneGuideType = keyof typeof AIotCreateSceneGuideType;

/**
 * Follows the order in which the keys are written above, so moving a key moves its step.
 */
export const guideSteps = Object.values(AIotCreateSceneGuideType);

/**
 * The Record type demands a text for each step.
 */
export const guideTexts: Record<AIotCreateSceneGuideType, string> = {
  AddCondition: "这是场景的触发条件\n\n您可以根据需要设置\n比如设置当人体传感器检测到有人 或 定时今天下午5点",
  AddAction: "当上面的条件满足时，可触发您在这里设置的动作\n比如发送通知到您的手机上",
  DeleteAction: "左滑具体已选的条件或动作条目，均可以快速删除",
  ValidTime:
    "设置生效时间，可以让场景的条件仅在对应时间内触发\n\n比如您可以设置仅在工作日晚上6点~8点\n当门锁打开时，启动回家模式",
  EditSceneName: "您还可以通过这里\n设置个性化的场景图标和名称",
};
