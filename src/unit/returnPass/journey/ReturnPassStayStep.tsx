/*
 * Fills numbered cards with the stops of the journey. It needs no observer of its own:
 * `NumberedCards` follows the list and each cell follows its stop, while this component only
 * passes the objects on.
 */
import { FormSection } from "../../form/FormSection";
import type { TimeQuestion } from "../../form/TimeQuestion";
import { CertificateStayPlaceCell } from "./CertificateStayPlaceCell";
import { NumberedCards } from "./NumberedCards";
import type { StayPlaces } from "./StayPlaces";

interface Props {
  stays: StayPlaces;
  askTime: TimeQuestion["ask"];
}

/** The second step: every stop on the way. */
export const ReturnPassStayStep = ({ stays, askTime }: Props) => (
  <NumberedCards
    rows={stays.rows}
    topAt={2}
    card={stay => <CertificateStayPlaceCell stay={stay} askTime={askTime} />}
  >
    <FormSection title="停留地点" />
  </NumberedCards>
);
