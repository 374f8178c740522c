/*
 * Maps the feedback form's route name to its page class and title for navigation.
 */
import type { RouteTable } from "../../../common/RouteTable";
import { AloTComplaintUploadFormPage } from "./AloTComplaintUploadFormPage";

export const feedbackRoutes = {
  AloTComplaintUploadFormPage: {
    screen: () => AloTComplaintUploadFormPage,
    title: "吐槽Corvane智能家居",
  },
} satisfies RouteTable;
