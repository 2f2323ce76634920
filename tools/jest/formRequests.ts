/** Tests have no XMLHttpRequest: this one sends by whatever `fetch` is in use, and tells of its progress in two steps. */
class FormRequest extends EventTarget {
  readonly upload = new EventTarget();
  status = 0;
  #address = '';

  open(_method: string, address: string): void {
    this.#address = address;
  }

  send(body: FormData): void {
    for (const loaded of [50, 100]) {
      this.upload.dispatchEvent(Object.assign(new Event('progress'), { lengthComputable: true, loaded, total: 100 }));
    }
    fetch(this.#address, { method: 'POST', body }).then(
      ({ status }) => {
        this.status = status;
        this.dispatchEvent(new Event('load'));
      },
      () => this.dispatchEvent(new Event('error')),
    );
  }
}

export const installFormRequests = (): void => void Object.assign(globalThis, { XMLHttpRequest: FormRequest });
