import { show, tap } from "../../../test/kit";
import { CommunityStackNavigator } from "../../shell/CommunityStackNavigator";
import { CommunityBasePage } from "./CommunityBasePage";

class Form extends CommunityBasePage {
  override rightButton1 = { title: "完成" };
  override _rightBtnPress1(): void {
    this._showLoading(true);
  }
}

test("a declared button stands in the stack's header, and what it loads ends with the screen", async () => {
  const phone = show(<CommunityStackNavigator screens={{ Form: { screen: () => Form } }} />);
  await tap("完成");
  expect(phone.host.loading).toBe("blocking");
  phone.view.unmount();
  expect(phone.host.loading).toBe("none");
});
