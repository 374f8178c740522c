/*
 * Mounts a small screen in the community stack and follows its title-bar button and the host's
 * loading state from the tap to the unmount.
 */
import { screen } from "@testing-library/react-native";
import { show, tap } from "../../../test/kit";
import { CommunityStackNavigator } from "../../shell/CommunityStackNavigator";
import type { Params } from "../Navigation";
import { CommunityBasePage } from "./CommunityBasePage";

class Form extends CommunityBasePage<Params, { isSent: boolean }> {
  override state = { isSent: false };
  protected override bar() {
    return this.state.isSent ? {} : { rightButton1: { title: "完成" } };
  }
  override _rightBtnPress1(): void {
    this._showLoading(true);
    this.setState({ isSent: true });
  }
}

test("the stack's header has a button while it is declared, and what it loads ends with the screen", async () => {
  const phone = show(<CommunityStackNavigator screens={{ Form: { screen: () => Form } }} />);
  await tap("完成");
  expect(screen.queryByText("完成")).toBeNull();
  expect(phone.host.loading).toBe("blocking");
  // The screen never hides its loading itself, so the host can return to "none" here only through
  // the unmount.
  phone.view.unmount();
  expect(phone.host.loading).toBe("none");
});
