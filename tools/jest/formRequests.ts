/** Jest has no XMLHttpRequest. This one sends through the global `fetch` and emits two progress events. */
class FormRequest extends EventTarget {
  readonly upload = new EventTarget();
  status = 0;
  #url = '';

  open(_method: string, url: string): void {
    this.#url = url;
  }

  send(body: FormData): void {
    // Both events fire before the request starts, so listeners must be attached to `upload` before
    // `send` is called.
    for (const loaded of [50, 100]) {
      this.upload.dispatchEvent(Object.assign(new Event('progress'), { lengthComputable: true, loaded, total: 100 }));
    }
    // `fetch` rejects only when no response arrives: a 500 still ends in `load`, with `status`
    // 500.
    fetch(this.#url, { method: 'POST', body }).then(
      ({ status }) => {
        this.status = status;
        this.#end('load');
      },
      () => this.#end('error'),
    );
  }

  abort(): void {
    this.#end('abort');
  }

  /**
   * `loadend` follows whichever of the three outcomes came first.
   */
  #end(event: 'load' | 'error' | 'abort'): void {
    this.dispatchEvent(new Event(event));
    this.dispatchEvent(new Event('loadend'));
  }
}

export const installFormRequests = (): void => void Object.assign(globalThis, { XMLHttpRequest: FormRequest });
