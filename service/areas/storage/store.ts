/*
 * Keeps uploads in progress, finished files and copied URLs in memory. An upload gets an id and a
 * filename first, then its bytes, whole or in numbered parts, and becomes readable under that
 * filename once `put` has run, directly or through `complete`. From then on its id is unknown.
 */
import { createHash, randomUUID } from 'node:crypto';
import { invalid, notFound } from '../../base/refusal.ts';
import { worldState } from '../../base/state.ts';

export type StoredFile = { bytes: Buffer<ArrayBuffer>; type: string };

/** An upload in progress. Its id also authorises sending the bytes. */
type Upload = { filename: string; type: string; parts: Map<number, { bytes: Buffer<ArrayBuffer>; tag: string }> };

class Store {
  readonly #files = new Map<string, StoredFile>();
  /** Source URLs of copied files. Nothing is downloaded: reading a copy redirects to its source. */
  readonly #copies = new Map<string, string>();
  readonly #uploads = new Map<string, Upload>();

  begin(name: string, type: string): { uploadId: string; filename: string } {
    const uploadId = randomUUID();
    const filename = `${randomUUID()}_${name}`;
    this.#uploads.set(uploadId, { filename, type, parts: new Map() });
    return { uploadId, filename };
  }

  /** Stores the whole file and ends the upload. */
  put(uploadId: string, bytes: Buffer<ArrayBuffer>): void {
    const { filename, type } = this.#uploadOf(uploadId);
    this.#files.set(filename, { bytes, type });
    this.#uploads.delete(uploadId);
  }

  /** Stores one part and returns the ETag with which the app confirms it. */
  putPart(uploadId: string, partNumber: number, bytes: Buffer<ArrayBuffer>): string {
    const tag = `"${createHash('md5').update(bytes).digest('hex')}"`;
    // Sending a part number again replaces the earlier bytes and tag, so the tag of different
    // earlier bytes no longer matches.
    this.#uploadOf(uploadId).parts.set(partNumber, { bytes, tag });
    return tag;
  }

  /**
   * Joins the parts in the order of `confirmed`, not of their numbers: confirming 2 before 1 puts
   * the bytes of part 2 first. Parts left out of the list are dropped. A missing part or a
   * different tag throws before `put`, so the upload stays open.
   */
  complete(uploadId: string, confirmed: { PartNumber: number; ETag?: string | null }[]): string {
    const { filename, parts } = this.#uploadOf(uploadId);
    const kept = confirmed.map(({ PartNumber, ETag }) => {
      const part = parts.get(PartNumber);
      if (!part || part.tag !== ETag) throw invalid({ parts: `Part ${PartNumber} has not arrived as confirmed` });
      return part.bytes;
    });
    this.put(uploadId, Buffer.concat(kept));
    return filename;
  }

  /**
   * An unknown id passes silently here, whereas `put` and `complete` refuse it.
   */
  abort(uploadId: string): void {
    this.#uploads.delete(uploadId);
  }

  copy(url: string): string {
    if (!/^https?:\/\//.test(url)) throw invalid({ url: 'Only web addresses can be copied' });
    const filename = `${randomUUID()}_copy`;
    this.#copies.set(filename, url);
    return filename;
  }

  read(filename: string): StoredFile | { copiedFrom: string } {
    const copiedFrom = this.#copies.get(filename);
    if (copiedFrom) return { copiedFrom };
    const file = this.#files.get(filename);
    if (!file) throw notFound('File');
    return file;
  }

  #uploadOf(uploadId: string): Upload {
    const upload = this.#uploads.get(uploadId);
    if (!upload) throw notFound('Upload');
    return upload;
  }
}

export const storeOf = worldState(() => new Store());
