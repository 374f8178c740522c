/** A photo of a form or a record, as `ImageGridPicker` and `GalleryView` take it. */
export interface GridPicture {
  /** A local file or a remote address. */
  path: string;
  /** In pixels; some servers send texts. */
  width?: number | string;
  height?: number | string;
}
