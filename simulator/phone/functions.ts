import bell from "@mdi/svg/svg/bell.svg?raw";
import home from "@mdi/svg/svg/home-automation.svg?raw";
import type { Opening } from "../host/Host";

/** The host's home page: a tile for every function whose screen has been built. */
export const tiles: Record<string, { title: string; icon: string; colour: string }> = {
  smartHome: { title: "智能家居", icon: home, colour: "#20bf7a" },
  MyMSgCenter: { title: "消息中心", icon: bell, colour: "#429bfa" },
};

const page = (path: string) => `https://community.estate.invalid/${path}`;

/** What the host opens from its own lists and pushes rather than from a tile. */
export const links: { title: string; opening: Opening }[] = [
  {
    title: "停水通知",
    opening: { keyPage: "kfunction_manager_notice", type: 1, url: page("notice/water") },
  },
  {
    title: "满意度调查",
    opening: { keyPage: "kfunction_manager_notice", type: 7311108, url: page("survey?id=12") },
  },
  {
    title: "年度财务公示（很慢）",
    opening: { keyPage: "kfunction_manager_notice", type: 1, url: page("notice/slow") },
  },
];
