import type { ImageSourcePropType } from "react-native";
import film from "../../images/ic_scene_0.png";
import winter from "../../images/ic_scene_1.png";
import reading from "../../images/ic_scene_2.png";
import work from "../../images/ic_scene_3.png";
import comingHome from "../../images/ic_scene_4.png";
import leavingHome from "../../images/ic_scene_5.png";
import summer from "../../images/ic_scene_6.png";
import leisure from "../../images/ic_scene_7.png";
import night from "../../images/ic_scene_8.png";
import games from "../../images/ic_scene_9.png";
import morning from "../../images/ic_scene_10.png";

/** By the number that a scene carries as its `icon`. */
export const scenePictures: { image: ImageSourcePropType; desc: string }[] = [
  { image: film, desc: "电影场景" },
  { image: winter, desc: "冬天场景" },
  { image: reading, desc: "读书场景" },
  { image: work, desc: "工作场景" },
  { image: comingHome, desc: "回家场景" },
  { image: leavingHome, desc: "离家场景" },
  { image: summer, desc: "夏天场景" },
  { image: leisure, desc: "休闲场景" },
  { image: night, desc: "夜晚场景" },
  { image: games, desc: "游戏场景" },
  { image: morning, desc: "早晨场景" },
];
