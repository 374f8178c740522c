import BlobUtil from "react-native-blob-util";

/** Downloads a file into the phone's cache and answers its path, or nothing unless the whole file has arrived. */
export async function downloadToCache(address: string, extension: string): Promise<string | null> {
  const path = `${BlobUtil.fs.dirs.CacheDir}/${Date.now()}.${extension}`;
  try {
    const reply = await BlobUtil.config({ path }).fetch("GET", address);
    if (reply.info().status === 200) return path;
  } catch {
    // What has arrived of it goes too.
  }
  await BlobUtil.fs.unlink(path).catch(() => {});
  return null;
}
