import type * as Api from '@/api/generated/types';
import * as documents from '@/api/generated/uploads';
import { Failure } from '@/core/errors/Failure';
import type { AuthorizedFetch } from './authorizedFetch';

export type MeshClientOptions = { authorisedFetch: AuthorizedFetch };

type Answer<Data> = { data?: Data | null; errors?: { message: string }[] };

/** The gateway's upload operations. They are asked past the app's GraphQL client: none of them belongs in its cache. */
export class MeshClient {
  readonly #fetch: AuthorizedFetch;

  constructor({ authorisedFetch }: MeshClientOptions) {
    this.#fetch = authorisedFetch;
  }

  /** Fails with the first error that the answer holds. */
  // oxlint-disable-next-line typescript/no-unnecessary-type-parameters -- the caller knows what its document asks for
  async request<Data>(query: string, variables: object): Promise<{ data: Data }> {
    const response = await this.#fetch({
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify({ query, variables }),
    });
    const { data, errors }: Answer<Data> = await response.json();
    if (errors || !data) {
      throw new Failure('refused', errors?.[0]?.message ?? `The gateway answered with status ${response.status}`);
    }
    return { data };
  }

  getPresignedUploadQuery = (variables: Api.GetPresignedUploadQueryVariables) =>
    this.#ask<Api.GetPresignedUploadQuery>(documents.GetPresignedUploadText, variables);

  createMultipartUploadQuery = (variables: Api.CreateMultipartUploadQueryVariables) =>
    this.#ask<Api.CreateMultipartUploadQuery>(documents.CreateMultipartUploadText, variables);

  getPresignedPartUploadQuery = (variables: Api.GetPresignedPartUploadQueryVariables) =>
    this.#ask<Api.GetPresignedPartUploadQuery>(documents.GetPresignedPartUploadText, variables);

  completeMultipartUploadQuery = (variables: Api.CompleteMultipartUploadQueryVariables) =>
    this.#ask<Api.CompleteMultipartUploadQuery>(documents.CompleteMultipartUploadText, variables);

  abortMultipartUploadQuery = (variables: Api.AbortMultipartUploadQueryVariables) =>
    this.#ask<Api.AbortMultipartUploadQuery>(documents.AbortMultipartUploadText, variables);

  uploadFromUrlQuery = (variables: Api.UploadFromUrlQueryVariables) =>
    this.#ask<Api.UploadFromUrlQuery>(documents.UploadFromUrlText, variables);

  getBufferFromUrlQuery = (variables: Api.GetBufferFromUrlQueryVariables) =>
    this.#ask<Api.GetBufferFromUrlQuery>(documents.GetBufferFromUrlText, variables);

  async #ask<Data>(query: string, variables: object): Promise<Data> {
    return (await this.request<Data>(query, variables)).data;
  }
}
