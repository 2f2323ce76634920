/*
 * Appends a file to a form as a browser `File`, first fetching the content behind a URI.
 */
import type { FileReference, MemoryFile } from './fileTypes';

export async function appendFile(form: FormData, name: string, file: FileReference | MemoryFile): Promise<void> {
  const content = 'uri' in file ? await (await fetch(file.uri)).blob() : file.bytes;
  form.append(name, new File([content], file.name, { type: file.type }));
}
