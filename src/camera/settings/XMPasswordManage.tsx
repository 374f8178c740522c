import type { ReactNode } from "react";
import { Keyboard, ScrollView, StyleSheet } from "react-native";
import { ActionButton } from "../../common/buttons/ActionButton";
import { CommunityBasePage } from "../../common/pages/CommunityBasePage";
import { CameraXMManager } from "../../host/CameraXMManager";
import { XMRequestCode } from "../../host/XMRequestCode";
import { askCamera, type OpenCamera } from "../askCamera";
import { firstBroken } from "../password/firstBroken";
import { PasswordFields } from "../password/PasswordFields";

const entries = [
  { id: "old", label: "旧密码", placeholder: "请输入旧密码" },
  { id: "new", label: "新密码", placeholder: "请输入6-12位新密码" },
  { id: "again", label: "确认新密码", placeholder: "请再次输入新密码" },
] as const;

interface State {
  typed: Record<(typeof entries)[number]["id"], string>;
}

/** Changes the access password of a camera. Those that were reset have an empty one. */
export class XMPasswordManage extends CommunityBasePage<OpenCamera, State> {
  override titleLabel = { title: "密码管理" };
  override state: State = { typed: { old: "", new: "", again: "" } };

  // The host's tab bar stays as the screen before has left it.
  override componentDidMount(): void {}

  private readonly save = async (): Promise<void> => {
    const { typed } = this.state;
    const broken = firstBroken(
      [typed.new === "" || typed.again === "", "请输入完整信息"],
      [typed.again.length < 6, "密码长度不能少于6位"],
      [typed.old === typed.again, "新密码不能与旧密码一样"],
      [typed.new !== typed.again, "新密码不一致，请重新输入"],
    );
    if (broken) return this.showToast(broken[1]);
    Keyboard.dismiss();
    const request = askCamera(CameraXMManager, XMRequestCode.UPDATE_DEVICEPASSWORD, {
      oldPsw: typed.old,
      newPsw: typed.again,
      sn: this.params.sn,
    });
    if (await this.submit(request)) this.closeScreen();
  };

  override renderView(): ReactNode {
    return (
      <ScrollView
        style={styles.page}
        contentContainerStyle={styles.form}
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
      >
        <PasswordFields
          entries={entries}
          typed={this.state.typed}
          onType={typed => this.setState({ typed })}
        />
        <ActionButton text="确定" onPress={this.save} />
      </ScrollView>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "white" },
  form: { gap: 15, padding: 15 },
});
