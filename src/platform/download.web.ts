/** A link to another site would open the file instead of saving it. */
async function fetched(url: string) {
  const reply = await fetch(url);
  if (!reply.ok) throw new Error(`download: ${reply.status}`);
  return URL.createObjectURL(await reply.blob());
}

export async function downloadFile(url: string, name: string): Promise<boolean> {
  try {
    const href = url.startsWith('data:') ? url : await fetched(url);
    Object.assign(document.createElement('a'), { href, download: name }).click();
    setTimeout(() => URL.revokeObjectURL(href), 60_000);
    return true;
  } catch {
    return false;
  }
}
