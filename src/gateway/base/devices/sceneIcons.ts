import type { ImageSourcePropType } from "react-native";
import { SenceType } from "../FeebiConstants";
import backHome from "../images/ic_scene_back_home.png";
import backHomeFocused from "../images/ic_scene_back_home_focused.png";
import standard from "../images/ic_scene_default.png";
import standardFocused from "../images/ic_scene_default_focused.png";
import game from "../images/ic_scene_game.png";
import gameFocused from "../images/ic_scene_game_focused.png";
import getUp from "../images/ic_scene_get_up.png";
import getUpFocused from "../images/ic_scene_get_up_focused.png";
import leftHome from "../images/ic_scene_left_home.png";
import leftHomeFocused from "../images/ic_scene_left_home_focused.png";
import lightOff from "../images/ic_scene_light_off.png";
import lightOffFocused from "../images/ic_scene_light_off_focused.png";
import lightOn from "../images/ic_scene_light_on.png";
import lightOnFocused from "../images/ic_scene_light_on_focused.png";
import meal from "../images/ic_scene_meal.png";
import mealFocused from "../images/ic_scene_meal_focused.png";
import meeting from "../images/ic_scene_meeting.png";
import meetingFocused from "../images/ic_scene_meeting_focused.png";
import relax from "../images/ic_scene_relax.png";
import relaxFocused from "../images/ic_scene_relax_focused.png";
import sleep from "../images/ic_scene_sleep.png";
import sleepFocused from "../images/ic_scene_sleep_focused.png";
import video from "../images/ic_scene_video.png";
import videoFocused from "../images/ic_scene_video_focused.png";

/** The icons of scenes by their `SenceType`: plain for a light ground, focused for a coloured one. */
export const sceneIcons: Record<number, { plain: ImageSourcePropType; focused: ImageSourcePropType }> = {
  [SenceType.DEFAULT]: { plain: standard, focused: standardFocused },
  [SenceType.LIGHT_ON]: { plain: lightOn, focused: lightOnFocused },
  [SenceType.LIGHT_OFF]: { plain: lightOff, focused: lightOffFocused },
  [SenceType.MEAL]: { plain: meal, focused: mealFocused },
  [SenceType.METTING]: { plain: meeting, focused: meetingFocused },
  [SenceType.LEFT_HOME]: { plain: leftHome, focused: leftHomeFocused },
  [SenceType.GET_UP]: { plain: getUp, focused: getUpFocused },
  [SenceType.SLEEPING]: { plain: sleep, focused: sleepFocused },
  [SenceType.RELEX]: { plain: relax, focused: relaxFocused },
  [SenceType.VIDEO]: { plain: video, focused: videoFocused },
  [SenceType.GAME]: { plain: game, focused: gameFocused },
  [SenceType.BACK_HOME]: { plain: backHome, focused: backHomeFocused },
};
