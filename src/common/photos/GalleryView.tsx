import type { ReactNode } from "react";
import { type ImageURISource, StyleSheet } from "react-native";
import type { Params } from "../Navigation";
import { CommunityBasePage } from "../pages/CommunityBasePage";
import type { GridPicture } from "./GridPicture";
import { PictureViewer } from "./PictureViewer";

const MOST = 9;

interface GalleryParams extends Params {
  /** The index of the picture shown first. */
  p?: number;
  data?: readonly GridPicture[];
}

/** A form's or a record's photos over the whole screen. */
export class GalleryView extends CommunityBasePage<GalleryParams> {
  private readonly pictures = (this.params.data ?? []).slice(0, MOST).map(sourceOf);
  protected override pageStyle = styles.page;

  override showHeader(): void {
    this.props.navigation?.setOptions({ headerShown: false });
  }

  override renderView(): ReactNode {
    const last = Math.max(0, this.pictures.length - 1);
    return (
      <PictureViewer
        pictures={this.pictures}
        first={Math.min(this.params.p ?? 0, last)}
        // As the back key: a second tap finds the screen closing and does nothing.
        onTap={() => this.onBackAndroid()}
      />
    );
  }
}

function sourceOf({ path, width, height }: GridPicture): ImageURISource {
  return { uri: path, width: Number(width) || undefined, height: Number(height) || undefined };
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: "black" } });
