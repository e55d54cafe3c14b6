/** Fetches a file into the app's documents. Answers whether it worked. */
export async function downloadFile(url: string, name: string): Promise<boolean> {
  try {
    const { File, Paths } = await import('expo-file-system');
    await File.downloadFileAsync(url, new File(Paths.document, name));
    return true;
  } catch {
    return false;
  }
}
