import * as DocumentPicker from 'expo-document-picker';
import { withSystemUi } from './systemUi';

export type PickedDocument = { uri: string; name: string; type?: string; size?: number };

/** Lets the user pick one document of the given MIME types. Resolves to undefined if they cancel. */
export async function pickDocument(accepts: readonly string[] = []): Promise<PickedDocument | undefined> {
  const type = accepts.length > 0 ? [...accepts] : '*/*';
  const { assets } = await withSystemUi(() => DocumentPicker.getDocumentAsync({ type, base64: false }));
  const [asset] = assets ?? [];
  return asset && { uri: asset.uri, name: asset.name, type: asset.mimeType || undefined, size: asset.size };
}
