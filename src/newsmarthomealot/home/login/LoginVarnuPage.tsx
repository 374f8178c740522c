/*
 * Takes an account number and a password, asks the login service through LoginModel and announces
 * the outcome. The typed texts are observable and drive the two fields. A press on the login
 * button checks them, sends the request and then either shows an alert or stores the payload,
 * emits onLoginResult and closes the page. Whoever needs the result must be listening before that
 * event.
 */
import { action, makeObservable, observable } from "mobx";
import type { ReactNode } from "react";
import { Image, ScrollView, StyleSheet, Text, TextInput, View } from "react-native";
import { colours } from "../../../common/colours";
import { systemAlert } from "../../../common/dialogs/SystemAlert";
import { digitsOf } from "../../../common/digitsOf";
import { log } from "../../../common/log";
import type { ScreenProps } from "../../../common/Navigation";
import { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import type { Answer } from "../../../common/Requests";
import { Touch } from "../../../common/Touch";
import { events } from "../../../host/events";
import { identity } from "../../../phone/identity";
import { secrets } from "../../../phone/secrets";
import { cryptoUtil } from "../../../shell/network/CryptoUtil";
import headDefault from "../../images/headDefault.png";
import { type LoginData, LoginModel } from "./LoginModel";

/** Logs in with the community account. */
export class LoginVarnuPage extends AIoTBasePage {
  account = "";
  password = "";
  private readonly model = new LoginModel();

  constructor(props: ScreenProps) {
    super(props);
    // The type parameter names "type" because it is private and TypeScript would otherwise reject
    // it as a key.
    makeObservable<this, "type">(this, { account: observable, password: observable, type: action });
  }

  /**
   * Both fields change through this one action, as each call replaces just the text it was given.
   */
  private type(typed: { account: string } | { password: string }): void {
    Object.assign(this, typed);
  }

  /**
   * An arrow function, because the button gets it as a bare handler and it still needs this page
   * as its this.
   */
  private readonly login = async (): Promise<void> => {
    // The account is asked for first: with both fields empty only 请输入账号 appears, and nothing is
    // sent.
    if (!this.account || !this.password) {
      this.showToast(this.account ? "请输入密码" : "请输入账号");
      return;
    }
    const answer = await this.waitFor(this.request());
    // An ok answer may still carry a null payload, which has no desc to show and so gets the
    // general text. A failed one explains itself, as with 暂时无法登录 from the model when the address
    // isn't https. Either way the page stays open with the typed texts in place.
    if (!answer.ok || !answer.data) {
      systemAlert({ title: answer.ok ? "登录出错" : answer.desc, buttons: [{ text: "确定" }] });
      return;
    }
    // The login holds also where the phone can't keep it.
    secrets.keep("varnuUserInfo", JSON.stringify(answer.data)).catch(() => log("The login wasn't kept"));
    // Emitted without waiting for the store, so a listener can't rely on the login being kept
    // already.
    events.emit("onLoginResult", answer.data);
    this.closeScreen();
  };

  /**
   * Runs inside waitFor together with the lookup of the phone's id, so the wait covers both. Only
   * the digest of the password is handed to the model.
   */
  private async request(): Promise<Answer<LoginData>> {
    const password = cryptoUtil._md5(this.password);
    return this.model.requestLogin({ name: this.account, password, imei: await identity.uniqueId() });
  }

  /**
   * No title bar here; the page's own cancel button takes the usual way back.
   */
  override navigationView(): ReactNode {
    return null;
  }

  override renderView(): ReactNode {
    return (
      <ScrollView style={styles.page} keyboardShouldPersistTaps="handled">
        <Image source={headDefault} style={styles.head} />
        <View style={[styles.strip, styles.first]}>
          <TextInput
            style={styles.field}
            value={this.account}
            placeholder="请输入Tessel社区账号"
            placeholderTextColor={colours.grey}
            keyboardType="numeric"
            returnKeyType="done"
            underlineColorAndroid="transparent"
            onChangeText={text => this.type({ account: digitsOf(text).slice(0, 11) })}
          />
        </View>
        <View style={[styles.strip, styles.second]}>
          <TextInput
            style={styles.field}
            value={this.password}
            placeholder="请输入Tessel社区密码"
            placeholderTextColor={colours.grey}
            secureTextEntry
            underlineColorAndroid="transparent"
            onChangeText={text => this.type({ password: text })}
          />
        </View>
        <View style={styles.buttons}>
          <Touch style={[styles.button, styles.cancel]} onPress={() => this._handleBackPress()}>
            <Text style={styles.cancelText}>取消</Text>
          </Touch>
          <Touch style={[styles.button, styles.login]} onPress={this.login}>
            <Text style={styles.loginText}>登录</Text>
          </Touch>
        </View>
      </ScrollView>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "#F3F3F3" },
  head: { width: 70, height: 70, marginTop: 80, alignSelf: "center" },
  strip: { backgroundColor: "white" },
  first: { marginTop: 40 },
  second: { marginTop: 0.5 },
  field: { height: 40, marginHorizontal: 30, padding: 0, fontSize: 14, color: colours.ink },
  buttons: { flexDirection: "row", gap: 15, marginTop: 40, marginHorizontal: 30 },
  button: { flex: 1, height: 40, borderRadius: 3, justifyContent: "center", alignItems: "center" },
  cancel: { backgroundColor: "#F9F9F9" },
  cancelText: { fontSize: 16, color: colours.ink },
  login: { backgroundColor: colours.green },
  loginText: { fontSize: 16, color: "white" },
});
