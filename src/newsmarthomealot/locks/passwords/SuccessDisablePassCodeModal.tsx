/*
 * Shows a fixed message with one button that closes it. It takes no options and tells its opener
 * nothing, so it should be opened after the lock has confirmed, as the text speaks of a finished
 * success.
 */
import type { ReactNode } from "react";
import { Text } from "react-native";
import { ThrottledTouchable } from "../../../common/buttons/ThrottledTouchable";
import { colours } from "../../../common/colours";
import { makeStyles } from "../../../common/perDevice";
import { RowLine } from "../../../common/rows/RowLine";
import { CardModal } from "../../components/CardModal";

/** Confirms that no temporary password opens the lock any more. */
export class SuccessDisablePassCodeModal extends CardModal {
  /**
   * The cross is a second way out, with the same meaning as the button: there is nothing to decide
   * here.
   */
  protected override readonly closedBy = { cross: true };
  protected override readonly cardStyle = styles.card;

  protected override renderCard(): ReactNode {
    return (
      <>
        <Text style={styles.message}>{"已成功失效所有\n临时密码"}</Text>
        <RowLine />
        <ThrottledTouchable touchType="TouchableOpacity" touchStyle={styles.button} onPress={this.hide}>
          <Text style={styles.buttonText}>知道了</Text>
        </ThrottledTouchable>
      </>
    );
  }
}

/**
 * Width and cap equal those of the card that shows a new password, so both outcomes look alike.
 */
const styles = makeStyles(({ width }) => ({
  card: { width: Math.min(width - 40, 300) },
  message: { paddingVertical: 40, fontSize: 17, lineHeight: 26, color: colours.ink, textAlign: "center" },
  button: { height: 48, justifyContent: "center", alignItems: "center" },
  buttonText: { fontSize: 16, color: colours.green },
}));
