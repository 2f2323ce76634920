export type SentBytes = { sent: number; total: number };

/** Sends a form and gives the answer's status. `fetch` can't tell how much has been sent; the older request can. */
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
