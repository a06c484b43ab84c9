import { nativeShell } from './native';

/** The import accepts no larger file. */
export const LARGEST_IMPORT = 2_097_152;

/**
 * Readable where possible; compact when the indentation would make a backup useless. A text is the file
 * itself.
 */
function fileText(data: unknown): string {
  if (typeof data === 'string') return data;
  const readable = JSON.stringify(data, null, 2);
  const fits = new Blob([readable]).size <= LARGEST_IMPORT;
  return fits ? readable : JSON.stringify(data);
}

/** Hands data to the user as a JSON file: through the phone app, or as a download. */
export async function download(data: unknown, fileName: string): Promise<void> {
  const shell = nativeShell();
  if (shell?.export) {
    await shell.export(data, fileName);
    return;
  }
  const address = URL.createObjectURL(new Blob([fileText(data)], { type: 'application/json' }));
  const link = document.createElement('a');
  link.href = address;
  link.download = fileName;
  document.body.append(link);
  link.click();
  link.remove();
  setTimeout(() => URL.revokeObjectURL(address), 1000);
}
