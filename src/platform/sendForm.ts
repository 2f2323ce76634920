export type SentBytes = { sent: number; total: number };

/** A large file may take long, but a connection on which nothing moves for this long is lost. */
const STALLED_MS = 60_000;

/** Posts a form and resolves to the response status. Uses XMLHttpRequest because `fetch` reports no upload progress. */
export const sendForm = (url: string, form: FormData, onProgress: (progress: SentBytes) => void): Promise<number> =>
  new Promise((resolve, reject) => {
    const request = new XMLHttpRequest();
    const abort = () => request.abort();
    let timer = setTimeout(abort, STALLED_MS);
    const fail = () => reject(new TypeError('Network request failed'));
    request.upload.addEventListener('progress', ({ lengthComputable, loaded, total }) => {
      clearTimeout(timer);
      timer = setTimeout(abort, STALLED_MS);
      if (lengthComputable) onProgress({ sent: loaded, total });
    });
    request.addEventListener('load', () => resolve(request.status));
    for (const end of ['error', 'abort', 'timeout']) request.addEventListener(end, fail);
    request.addEventListener('loadend', () => clearTimeout(timer));
    request.open('POST', url);
    request.send(form);
  });
