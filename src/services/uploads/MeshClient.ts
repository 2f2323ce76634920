/*
 * Posts the upload documents to the gateway and resolves to the data they select, using the
 * authorised fetch it was built with. The public operations are thin: they fix the document and
 * the types, then share one private path to the request method, which turns an answer with errors
 * or without data into a Failure.
 */
import type * as Api from '@/api/generated/types';
import * as documents from '@/api/generated/uploads';
import { Failure } from '@/core/errors/Failure';
import type { AuthorizedFetch } from './authorizedFetch';

export type MeshClientOptions = { authorisedFetch: AuthorizedFetch };

type GraphQLResponse<Data> = { data?: Data | null; errors?: { message: string }[] };

/** The gateway's upload operations. They bypass the Apollo client, since nothing of them should be cached. */
export class MeshClient {
  readonly #fetch: AuthorizedFetch;

  constructor({ authorisedFetch }: MeshClientOptions) {
    this.#fetch = authorisedFetch;
  }

  /** Rejects with the first GraphQL error of the response. */
  // oxlint-disable-next-line typescript/no-unnecessary-type-parameters -- the caller knows what its query selects
  async request<Data>(query: string, variables: object): Promise<{ data: Data }> {
    const response = await this.#fetch({
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify({ query, variables }),
    });
    const { data, errors }: GraphQLResponse<Data> = await response.json();
    // Only the envelope is checked: { data: { data: null } } passes, so callers must expect a null
    // root field. With no error to quote, the message falls back to the status.
    if (errors || !data) {
      throw new Failure('refused', errors?.[0]?.message ?? `The gateway responded with status ${response.status}`);
    }
    return { data };
  }

  /**
   * Arrow properties keep their this when passed on as plain functions, but they would hide a
   * subclass method of the same name.
   */
  getPresignedUploadQuery = (variables: Api.GetPresignedUploadQueryVariables) =>
    this.#query<Api.GetPresignedUploadQuery>(documents.GetPresignedUploadText, variables);

  /**
   * Its result carries the upload id and filename that the part, complete and abort requests are
   * sent with.
   */
  createMultipartUploadQuery = (variables: Api.CreateMultipartUploadQueryVariables) =>
    this.#query<Api.CreateMultipartUploadQuery>(documents.CreateMultipartUploadText, variables);

  getPresignedPartUploadQuery = (variables: Api.GetPresignedPartUploadQueryVariables) =>
    this.#query<Api.GetPresignedPartUploadQuery>(documents.GetPresignedPartUploadText, variables);

  completeMultipartUploadQuery = (variables: Api.CompleteMultipartUploadQueryVariables) =>
    this.#query<Api.CompleteMultipartUploadQuery>(documents.CompleteMultipartUploadText, variables);

  abortMultipartUploadQuery = (variables: Api.AbortMultipartUploadQueryVariables) =>
    this.#query<Api.AbortMultipartUploadQuery>(documents.AbortMultipartUploadText, variables);

  uploadFromUrlQuery = (variables: Api.UploadFromUrlQueryVariables) =>
    this.#query<Api.UploadFromUrlQuery>(documents.UploadFromUrlText, variables);

  getBufferFromUrlQuery = (variables: Api.GetBufferFromUrlQueryVariables) =>
    this.#query<Api.GetBufferFromUrlQuery>(documents.GetBufferFromUrlText, variables);

  async #query<Data>(query: string, variables: object): Promise<Data> {
    return (await this.request<Data>(query, variables)).data;
  }
}
