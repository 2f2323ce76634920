import type { Locator, Page } from '@playwright/test';
import type { Link } from '../../service/areas/links/link.ts';
import { control, expect, type Creator } from '../test.ts';

/** Page object for the link editor. */
export class Editor {
  readonly #page: Page;
  readonly #creator: Creator;
  readonly #id: number;

  private constructor(page: Page, creator: Creator, id: number) {
    this.#page = page;
    this.#creator = creator;
    this.#id = id;
  }

  /** Starts the app on a deep link to the link with this title. */
  static async open(page: Page, creator: Creator, title: string): Promise<Editor> {
    const link = (await storedLinks(creator)).find((candidate) => candidate.title === title);
    if (!link) throw new Error(`No link "${title}"`);
    const editor = new Editor(page, creator, link.id);
    await editor.reload();
    return editor;
  }

  /** Starts the app anew, on the same link. */
  async reload(): Promise<void> {
    await this.#page.goto('about:blank');
    await this.#page.goto(`/#link=corvessa://links/${this.#id}`);
    await expect(this.screen).toBeVisible();
  }

  get screen(): Locator {
    return this.#page.getByTestId('link-editor').last();
  }

  get panel(): Locator {
    return this.screen.getByTestId('config-panel');
  }

  tab = (name: string): Locator => this.screen.getByRole('tab', { name, exact: true });

  /** The link as the service holds it now. */
  stored = async (): Promise<Link | undefined> => (await storedLinks(this.#creator)).find(({ id }) => id === this.#id);

  /** The service refuses the next request of this operation. */
  refuse = (operation: string) => control('refuse', { operation, user: this.#creator.email, message: 'Refused' });

  async close(): Promise<void> {
    await this.#page.getByRole('button', { name: 'Done' }).click();
    await expect(this.#page.getByTestId('link-editor')).toHaveCount(0);
  }
}

export const storedLinks = ({ email }: Creator) => control<Link[]>('linksOf', { user: email });
