export { FeebiDevicesAddStartView as DoorBellSearchView } from "../../../common/views/FeebiDevicesAddStartView";
