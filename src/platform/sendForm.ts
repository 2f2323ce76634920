export type SentBytes = { sent: number; total: number };

/** Posts a form and resolves to the response status. Uses XMLHttpRequest because `fetch` reports no upload progress. */
export const sendForm = (url: string, form: FormData, onProgress: (progress: SentBytes) => void): Promise<number> =>
  new Promise((resolve, reject) => {
    const request = new XMLHttpRequest();
    const fail = () => reject(new TypeError('Network request failed'));
    request.upload.addEventListener('progress', ({ lengthComputable, loaded, total }) => {
      if (lengthComputable) onProgress({ sent: loaded, total });
    });
    request.addEventListener('load', () => resolve(request.status));
    for (const end of ['error', 'abort', 'timeout']) request.addEventListener(end, fail);
    request.open('POST', url);
    request.send(form);
  });
