import { Failure, kindOfStatus } from '@/core/errors/Failure';
import { CrashReporting } from '@/core/monitoring/CrashReporting';
import { withTimeout } from '@/core/withTimeout';
import type { FileReference, MemoryFile } from '@/platform/fileTypes';
import { appendFile } from '@/platform/formFile';
import { sendForm } from '@/platform/sendForm';
import { GatewayClient, type GatewayClientOptions } from './GatewayClient';
import { sanitizeFilename } from './sanitizeFilename';

/** The storage's minimum size for every part but the last. */
export const MIN_PART_SIZE = 5 * 1024 * 1024;

/** Enough for a part on a slow connection. */
const PART_TIMEOUT_MS = 300_000;

export type UploadFile = FileReference | MemoryFile;

/** Without a location the upload has failed, or hasn't ended yet. */
export type UploadMetadata = { location?: string; originalFile?: UploadFile };
export type UploadProgress = { totalPercent: number; totalBytes: number };

export type UploaderOptions = {
  clientOptions: GatewayClientOptions;
  onStart?: (metadata: UploadMetadata) => void;
  /** The storage is ready to take the file. */
  onStartUpload?: (metadata: UploadMetadata) => void;
  onProgress?: (progress: UploadProgress) => void;
  onFinishedUpload?: (metadata: UploadMetadata) => void;
  onFailure?: () => void;
  /** Called last, after success and failure alike. */
  onFinished?: (metadata: UploadMetadata) => void;
};

type CompletedPart = { ETag: string | null; PartNumber: number };

/** Uploads one file directly to the service's storage, through presigned URLs from the gateway. */
export class Uploader extends GatewayClient {
  originalFile?: UploadFile;
  /** The same file under a name that is safe in the storage. */
  file?: UploadFile;
  /** The name that the storage gave it. */
  filename?: string;
  location?: string;
  uploadId?: string;
  completedParts: CompletedPart[] = [];
  totalPercent = 0;
  totalBytes = 0;

  constructor(readonly options: UploaderOptions) {
    super(options.clientOptions);
  }

  /** Doesn't reject when the transfer fails: the result then has no `location`. */
  async upload(file: UploadFile): Promise<UploadMetadata> {
    this.resetProgress();
    this.options.onStart?.(this.buildMetadata());
    const safeFile = this.setFile(file);
    try {
      this.location = await (isLarge(safeFile) ? this.#sendParts(safeFile) : this.#sendWhole(safeFile));
      this.options.onFinishedUpload?.(this.buildMetadata());
    } catch (error) {
      this.location = undefined;
      CrashReporting.captureError(error);
      this.options.onFailure?.();
    }
    this.options.onFinished?.(this.buildMetadata());
    return this.buildMetadata();
  }

  /** Has the service copy a file from an external URL. */
  async uploadFromUrl(url: string): Promise<string> {
    const { data } = await this.uploadFromUrlQuery({ input: { url } });
    return required(data?.location);
  }

  async fileFromUrl(url: string): Promise<MemoryFile> {
    const { data } = await this.getBufferFromUrlQuery({ input: { url } });
    return { bytes: bytesOf(data?.buffer), name: sanitizeFilename(data?.name ?? ''), type: data?.type ?? '' };
  }

  setFile(file: UploadFile): UploadFile {
    this.originalFile = file;
    this.file = { ...file, name: sanitizeFilename(file.name) };
    return this.file;
  }

  buildMetadata(): UploadMetadata {
    return { location: this.location, originalFile: this.originalFile };
  }

  resetProgress(): void {
    this.totalPercent = 0;
    this.totalBytes = 0;
  }

  async #sendWhole(file: UploadFile): Promise<string> {
    const { data } = await this.getPresignedUploadQuery({ input: { name: file.name, type: file.type } });
    this.filename = required(data?.filename);
    const location = required(data?.location);
    this.options.onStartUpload?.(this.buildMetadata());

    const form = new FormData();
    for (const [name, value] of Object.entries(data?.fields ?? {})) form.append(name, String(value));
    await appendFile(form, 'file', file); // last, since the storage ignores fields after the file
    const status = await sendForm(required(data?.presignedUrl), form, ({ sent, total }) =>
      this.#progress(sent, Math.ceil((sent / total) * 100)),
    );
    assertSuccess(status);
    return location;
  }

  async #sendParts(file: MemoryFile): Promise<string> {
    try {
      const { data } = await this.createMultipartUploadQuery({ input: { name: file.name, type: file.type } });
      const uploadId = required(data?.uploadId);
      const name = required(data?.filename);
      this.uploadId = uploadId;
      this.filename = name;
      this.options.onStartUpload?.(this.buildMetadata());

      const size = file.bytes.byteLength;
      for (let start = 0; start < size; start += MIN_PART_SIZE) {
        const end = Math.min(start + MIN_PART_SIZE, size);
        const PartNumber = this.completedParts.length + 1;
        const input = { name, type: file.type, uploadId, partNumber: PartNumber };
        const part = await this.getPresignedPartUploadQuery({ input });
        const ETag = await sendPart(required(part.data?.presignedUrl), file.bytes.slice(start, end));
        this.completedParts.push({ ETag, PartNumber });
        this.#progress(end, (end / size) * 100);
      }
      const input = { name, uploadId, parts: this.completedParts };
      const completed = await this.completeMultipartUploadQuery({ input });
      return required(completed.data?.location);
    } catch (error) {
      await this.#abort();
      throw error;
    }
  }

  /** Otherwise the storage would keep the parts of the unfinished upload. */
  async #abort(): Promise<void> {
    if (!this.uploadId) return;
    const input = { name: this.filename ?? '', uploadId: this.uploadId };
    await this.abortMultipartUploadQuery({ input }).catch(() => undefined);
  }

  #progress(totalBytes: number, totalPercent: number): void {
    this.totalBytes = totalBytes;
    this.totalPercent = totalPercent;
    this.options.onProgress?.({ totalPercent, totalBytes });
  }
}

const isLarge = (file: UploadFile): file is MemoryFile => 'bytes' in file && file.bytes.byteLength >= MIN_PART_SIZE;

/** Returns the part's ETag, which completing the upload needs. */
async function sendPart(url: string, bytes: Uint8Array<ArrayBuffer>): Promise<string | null> {
  const response = await withTimeout(fetch(url, { method: 'PUT', body: bytes }), PART_TIMEOUT_MS);
  assertSuccess(response.status);
  return response.headers.get('etag');
}

function assertSuccess(status: number): void {
  if (status < 200 || status > 299)
    throw new Failure(kindOfStatus(status), `The storage responded with status ${status}`);
}

function required(value: string | null | undefined): string {
  if (!value) throw new Failure('unexpected', 'The gateway response lacks a field that the upload needs');
  return value;
}

/** The gateway sends bytes as an array of numbers, either bare or as `{ data }`. */
function bytesOf(buffer: unknown): Uint8Array<ArrayBuffer> {
  const numbers: unknown = typeof buffer === 'object' && buffer !== null && 'data' in buffer ? buffer.data : buffer;
  if (!Array.isArray(numbers)) throw new Failure('unexpected', 'The gateway sent no bytes');
  return Uint8Array.from(numbers);
}
