import { File, Paths } from 'expo-file-system';
import type { FileReference, MemoryFile } from './fileTypes';
import { randomId } from './random';

/** Adds a file to a form. A phone reads it from its address while it sends, so bytes are given one first. */
export async function appendFile(form: FormData, name: string, file: FileReference | MemoryFile): Promise<void> {
  const uri = 'uri' in file ? file.uri : await keepInCache(file);
  const part: unknown = { uri, name: file.name, type: file.type };
  // oxlint-disable-next-line typescript/no-unsafe-type-assertion -- a phone's form takes this description of a file
  form.append(name, part as Blob);
}

async function keepInCache({ bytes }: MemoryFile): Promise<string> {
  const copy = new File(Paths.cache, randomId());
  await copy.write(bytes);
  return copy.uri;
}
