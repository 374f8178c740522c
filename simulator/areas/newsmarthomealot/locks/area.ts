import type { Area } from "../../Area";
import { smarthomeDeviceManage } from "./smarthomeDeviceManage";

export const locks: Area = { services: [smarthomeDeviceManage] };
