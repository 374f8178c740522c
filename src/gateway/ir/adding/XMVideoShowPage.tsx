/*
 * Shows an empty area above a row of tabs. The selected title is the whole state: it marks one tab
 * and decides what stands below, which is either the button pictures or a card with the tab's
 * sample text. A tap on a title sets the state anew.
 */
import type { ReactNode } from "react";
import { Image, ImageBackground, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import type { Params } from "../../../common/Navigation";
import { CommunityBasePage } from "../../../common/pages/CommunityBasePage";
import { makeStyles } from "../../../common/perDevice";
import { smartHomeStyle } from "../../../common/styles/smartHomeStyle";
import { THEME } from "../../../common/Theme";
import { Touch } from "../../../common/Touch";
import { EmptyView } from "../../../common/views/EmptyView";
import button from "./images/camera_button.png";
import crop from "./images/camera_crop.png";
import revert from "./images/camera_revert.png";
import talk from "./images/camera_talk.png";
import record from "./images/camera_video_ing.png";

/**
 * Serves as the tab's title, as its key in `tabs`, as the first selection and as the test for
 * drawing buttons instead of text.
 */
const FUNCTIONS = "常用功能";

/** The tabs, and the sample texts of those that have nothing else yet. */
const tabs: Record<string, string> = {
  [FUNCTIONS]: "",
  云台: "Notifications",
  场景切换: "Friends",
  设备列表: "Messenger",
};

/**
 * Has to be one of the keys of `tabs`; for any other value no title would be marked and the card
 * would be empty.
 */
interface State {
  tab: string;
}

/** A camera's screen with sample content. */
export class XMVideoShowPage extends CommunityBasePage<Params, State> {
  override titleLabel = { title: "摄像机" };
  override rightButton1 = { title: "删除设备" };
  override state: State = { tab: FUNCTIONS };

  protected override stackHeader() {
    return { ownBack: true };
  }

  override _rightBtnPress1(): void {
    this.openScreen("XMAddCameraPage");
  }

  /**
   * The inherited handling comes first, and the tab bar is asked for after it. Without the super
   * call the back press would lose what the base class does.
   */
  override _handleBackPress(): void {
    super._handleBackPress();
    this._showTabbar();
  }

  /**
   * The titles appear in the order in which `tabs` lists them, as string keys that aren't whole
   * numbers keep their order. The text of the first tab is never drawn, because that tab shows the
   * buttons.
   */
  override renderView(): ReactNode {
    const { tab } = this.state;
    return (
      <>
        <EmptyView />
        <View style={styles.tabs}>
          <View accessibilityRole="tablist" style={styles.titles}>
            {Object.keys(tabs).map(title => this.renderTitle(title, title === tab))}
          </View>
          {tab === FUNCTIONS ? (
            <>
              <Buttons icons={[crop, record, revert]} />
              <Buttons icons={[talk]} />
            </>
          ) : (
            <View style={smartHomeStyle.card}>
              <Text>{tabs[tab]}</Text>
            </View>
          )}
        </View>
      </>
    );
  }

  /**
   * The selection is told in three ways: by the line below, by the colour of the text and by the
   * accessibility state, which a screen reader needs as it can't see the others.
   */
  private renderTitle(title: string, isSelected: boolean): ReactNode {
    return (
      <Touch
        key={title}
        accessibilityRole="tab"
        accessibilityState={{ selected: isSelected }}
        style={[styles.title, isSelected && styles.selected]}
        onPress={() => this.setState({ tab: title })}
      >
        <Text style={{ color: isSelected ? THEME.colorStyle.focusTextColor : colours.greyDeep }}>
          {title}
        </Text>
      </Touch>
    );
  }
}

/**
 * Draws pictures without a press handler. The place in the list is good enough as key, since the
 * lists of icons are fixed. Being a constant below the class is no problem: it is read when the
 * page renders, after the module has loaded.
 */
const Buttons = ({ icons }: { icons: (typeof crop)[] }) => (
  <View style={smartHomeStyle.row}>
    {icons.map((icon, place) => (
      <ImageBackground key={place} source={button} style={smartHomeStyle.imgStyle}>
        <Image source={icon} />
      </ImageBackground>
    ))}
  </View>
);

/**
 * Each title has a line of 2 at its foot, transparent unless selected, so that the text doesn't
 * move when the selection changes.
 */
const styles = makeStyles(() => ({
  tabs: { height: 320 },
  titles: { flexDirection: "row", backgroundColor: "white" },
  title: {
    flex: 1,
    height: 44,
    justifyContent: "center",
    alignItems: "center",
    borderBottomWidth: 2,
    borderBottomColor: "transparent",
  },
  selected: { borderBottomColor: THEME.colorStyle.focusTextColor },
}));
