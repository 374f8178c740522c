/** The browser keeps the file for as long as the page that asked for it. */
export async function downloadToCache(address: string, _extension: string): Promise<string | null> {
  try {
    const reply = await fetch(address);
    return reply.ok ? URL.createObjectURL(await reply.blob()) : null;
  } catch {
    return null;
  }
}
