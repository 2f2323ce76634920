/** A file on the device, read only when it is uploaded. */
export type FileReference = { uri: string; name: string; type: string };

export type MemoryFile = { bytes: Uint8Array<ArrayBuffer>; name: string; type: string };
