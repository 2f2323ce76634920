import { File, Paths } from 'expo-file-system';
import type { FileReference, MemoryFile } from './fileTypes';
import { randomId } from './random';

/** Appends a file to the form. React Native uploads files by URI, so in-memory bytes are written to the cache first. */
export async function appendFile(form: FormData, name: string, file: FileReference | MemoryFile): Promise<void> {
  const uri = 'uri' in file ? file.uri : await writeToCache(file);
  const part: unknown = { uri, name: file.name, type: file.type };
  // oxlint-disable-next-line typescript/no-unsafe-type-assertion -- React Native's FormData takes this in place of a Blob
  form.append(name, part as Blob);
}

async function writeToCache({ bytes }: MemoryFile): Promise<string> {
  const copy = new File(Paths.cache, randomId());
  await copy.write(bytes);
  return copy.uri;
}
