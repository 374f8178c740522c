/*
 * Shows whether a vote is valid, then its figures line by line, then notes that explain them. The
 * figures come straight from the server's record, as they are shown and not reckoned with. The
 * rates of agreement and their note appear for a motion only.
 */
import { Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { makeStyles } from "../../../common/perDevice";
import type { VoteInfo } from "../VoteInfo";

/** Who may vote and who has, as the server counts them, and what the figures mean. */
export function VoteStatistics({ voteInfo: { record, voteEnableOption } }: { voteInfo: VoteInfo }) {
  const isMotion = !voteEnableOption;
  // Labels serve as keys, so they must differ, and their order here is the order on the screen.
  // For a vote with its own options the spread of false adds nothing.
  const figures = {
    "符合投票资格人数：": record.totalNum,
    "已完成投票人数：": record.votedNum,
    "未参与投票人数：": record.notVoteNum,
    "符合投票资格面积（m²）：": record.totalAreaNum,
    "已完成投票面积（m²）：": record.votedAreaNum,
    "未参与投票面积（m²）：": record.notVoteAreaNum,
    "投票率（按人数）：": record.voteRateDesc,
    "投票率（按面积）：": record.voteAreaRateDesc,
    ...(isMotion && {
      "同意率（按人数）：": record.agreeRateDesc,
      "同意率（按面积）：": record.agreeAreaRateDesc,
    }),
  };
  // 1 and "1" both count as valid; a missing value becomes NaN and reads as invalid.
  const isValid = Number(record.isValid) === 1;
  return (
    <View style={styles.page}>
      <Figure label="本次投票是否有效：" value={isValid ? "有效" : "无效"} isBad={!isValid} />
      {Object.entries(figures).map(([label, value]) => (
        <Figure key={label} label={label} value={value} />
      ))}
      <View style={styles.notes}>
        <Text style={styles.note}>统计说明：</Text>
        <Text style={styles.note}>（1）已完成投票人数或面积：包含投弃权票的参与者</Text>
        <Text style={styles.note}>
          （2）投票率 = 已完成投票的人数或房屋面积 / 符合投票资格的人数或房屋面积
        </Text>
        {isMotion && (
          <Text style={styles.note}>（3）同意率 = 投票同意的人数或房屋面积 / 已完成投票的人数或房屋面积</Text>
        )}
      </View>
    </View>
  );
}

interface FigureProps {
  label: string;
  /**
   * Left out, the line keeps its label and shows no value.
   */
  value?: string | number;
  isBad?: boolean;
}

const Figure = ({ label, value, isBad }: FigureProps) => (
  <View style={styles.line}>
    <Text style={styles.label}>{label}</Text>
    <Text style={[styles.value, isBad && styles.bad]}>{value}</Text>
  </View>
);

/**
 * Below a width of 375 the labels shrink from 180 to 145, which leaves the values more room.
 */
const styles = makeStyles(({ width }) => ({
  page: { paddingVertical: 15, backgroundColor: "white" },
  line: { flexDirection: "row", alignItems: "baseline", paddingVertical: 4 },
  label: {
    ...(width < 375 ? { width: 145, fontSize: 12 } : { width: 180, fontSize: 14 }),
    color: colours.grey,
    textAlign: "right",
  },
  value: { flex: 1, marginRight: 15, fontSize: 14, color: colours.green },
  bad: { color: colours.red },
  notes: { marginTop: 12, marginHorizontal: 15 },
  note: { fontSize: 12, lineHeight: 18, color: colours.grey },
}));
