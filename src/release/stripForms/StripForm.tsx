import { observer } from "mobx-react";
import type { ReactNode } from "react";
import { Text, View } from "react-native";
import { colours } from "../../common/colours";
import { AboveKeyboard } from "../../common/layers/AboveKeyboard";
import type { BasePage } from "../../common/pages/BasePage";
import type { FormPhotos } from "../../common/photos/FormPhotos";
import { PhotoSection } from "../../common/photos/PhotoSection";
import { AlertSelected } from "../../common/sheets/AlertSelected";
import { releaseStyle } from "../../common/styles/releaseStyle";
import { FormScroll } from "../../common/views/FormScroll";
import tick from "../strips/images/agree.png";
import { ReleaseLogBottomView } from "../strips/ReleaseLogBottomView";

interface Props {
  page: Pick<BasePage, "props">;
  photos: FormPhotos;
  /** What the button at the foot says. */
  action: string;
  /** While the promise that it returns is open, the form can't be sent again. */
  onSend(): unknown;
  /** What stands above the photos. */
  children: ReactNode;
  /** What stands below them. */
  rows?: ReactNode;
}

/** The body of a form about a strip. */
export const StripForm = observer(function StripForm(props: Props) {
  const { page, photos, action, onSend, children, rows } = props;
  return (
    <AboveKeyboard>
      <FormScroll>
        {children}
        <View style={releaseStyle.nineSquareViewStyle}>
          <PhotoSection photos={photos} navigation={page.props.navigation} label="" />
          {photos.list.length === 0 && (
            <View style={releaseStyle.tipViewStyle}>
              <Text style={[releaseStyle.tipTextStyle, { color: colours.grey }]}>(最多只能上传9张图片)</Text>
            </View>
          )}
        </View>
        {rows}
      </FormScroll>
      <ReleaseLogBottomView sendImage={tick} bottomTitle={action} onClick={onSend} />
      <View style={releaseStyle.extraView} />
      <AlertSelected ref={photos.sheet} />
    </AboveKeyboard>
  );
});
