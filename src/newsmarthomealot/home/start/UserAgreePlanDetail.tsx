/*
 * Shows the fixed text of the improvement plan as a scrolling page. The wording is kept as data in
 * `sections`, and `renderView` puts the title and an introduction before it, so a changed text
 * needs no change to the layout.
 */
import type { ReactNode } from "react";
import { ScrollView, StyleSheet, Text } from "react-native";
import { colours } from "../../../common/colours";
import { AIoTBasePage } from "../../../common/pages/AIoTBasePage";

/**
 * The numbers are part of the texts, so inserting a point means renumbering those after it.
 * Heading and points also serve as React keys and must differ within their section. "忽略" is the
 * label of the declining button in the view that links here, and both should change together.
 */
const sections: { heading: string; points: string[] }[] = [
  {
    heading: "一、我们收集哪些信息",
    points: [
      "1. 设备属性：设备的型号、软件版本、在线状态等。",
      "2. 操作行为：您在智能家居中打开的页面、点击的功能及其先后顺序。",
      "3. 位置信息：仅在您允许使用位置时，收集手机所在的大致位置。",
      "4. 我们承诺，上述信息绝不涉及您的身份信息和个人隐私。",
    ],
  },
  {
    heading: "二、我们如何使用这些信息",
    points: [
      "1. 了解各项功能的使用情况，改进常用功能的操作步骤。",
      "2. 发现设备与网络的故障，更快地修复问题。",
      "3. 评估新功能的效果，决定其是否向全部用户开放。",
      "4. 为您推荐更适合您家的场景与自动化。",
      "5. 形成不指向任何个人的统计结果，用于产品规划。",
    ],
  },
  {
    heading: "三、我们如何保护这些信息",
    points: [
      "1. 信息在传输时全程加密。",
      "2. 只有经过授权的人员才能接触这些信息，并须遵守保密义务。",
      "3. 未经您的同意，我们不会把这些信息提供给其他公司或个人。",
    ],
  },
  {
    heading: "四、如何退出本计划",
    points: [
      "1. 您不希望加入时，选择“忽略”即可。",
      "2. 退出本计划不影响您使用智能家居的任何功能。",
      "3. 本计划如有变更，我们会在产品内公布；您在公布后继续使用，即表示接受变更后的内容。",
    ],
  },
];

/** The text of the improvement plan to which new homes are invited. */
export class UserAgreePlanDetail extends AIoTBasePage {
  override titleLabel = { title: "用户体验改进计划" };

  /**
   * Each section becomes a nested array of its heading and points, so the first one, with four
   * points, gives five texts.
   */
  override renderView(): ReactNode {
    return (
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <Text style={[styles.text, styles.title]}> Corvane智能家居用户体验改进计划</Text>
        <Text style={styles.text}>
          诚邀您加入用户体验改进计划。加入后，我们会分析设备属性、操作行为等数据，以便了解产品的使用情况并持续改进。参与的用户将在灰度发布时率先体验新功能。如果您不希望加入，选择“忽略”即可。
        </Text>
        {sections.map(({ heading, points }) => [
          <Text key={heading} style={[styles.text, styles.heading]}>
            {heading}
          </Text>,
          ...points.map(point => (
            <Text key={point} style={styles.text}>
              {point}
            </Text>
          )),
        ])}
      </ScrollView>
    );
  }
}

/**
 * `title` and `heading` are listed after `text` where they are used, so a heading's margin of 18
 * replaces the 8.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "white" },
  content: { padding: 16, paddingBottom: 40 },
  text: { marginTop: 8, fontSize: 14, lineHeight: 22, color: colours.ink },
  title: { textAlign: "center" },
  heading: { marginTop: 18, fontWeight: "bold" },
});
