/*
 * Sends the upload operations to the GraphQL gateway as JSON over an injected authorised fetch. A
 * named operation pairs a generated document with its variables type and goes through the private
 * query method to the request method, where the failure checks are. The response envelope's data
 * holds an object with its own data alias, and one of these two levels is stripped on the way
 * back.
 */
import type * as Api from '@/api/generated/types';
import * as documents from '@/api/generated/uploads';
import { Failure } from '@/core/errors/Failure';
import { EmptyResponse } from '../graphql/emptyResponse';
import type { AuthorizedFetch } from './authorizedFetch';

export type GatewayClientOptions = { authorisedFetch: AuthorizedFetch };

/** Every upload operation selects its root field under the alias `data`. */
type Aliased = { data: object | null };

type GraphQLResponse<Data> = { data?: Data | null; errors?: { message: string }[] };

/** The gateway's upload operations. They bypass the Apollo client because their results must not be cached. */
export class GatewayClient {
  readonly #fetch: AuthorizedFetch;

  constructor({ authorisedFetch }: GatewayClientOptions) {
    this.#fetch = authorisedFetch;
  }

  /** Rejects with the response's first error, or when it is empty. */
  // oxlint-disable-next-line typescript/no-unnecessary-type-parameters -- the caller knows what its document asks for
  async request<Data extends Aliased>(query: string, variables: object): Promise<{ data: Data }> {
    const response = await this.#fetch({
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify({ query, variables }),
    });
    // Parsed before the status is checked, so that an error message in the body of a refused
    // request can be used.
    const { data, errors }: GraphQLResponse<Data> = await response.json();
    // An empty errors array is no failure. A status of 500 with the body {} gives the message "The
    // gateway responded with status 500".
    if (errors?.length || !response.ok) {
      throw new Failure('refused', errors?.[0]?.message ?? `The gateway responded with status ${response.status}`);
    }
    // The root field can be null although the envelope is not: { data: { data: null } } ends here
    // too.
    if (!data?.data) throw new EmptyResponse('data');
    return { data };
  }

  getPresignedUploadQuery = (variables: Api.GetPresignedUploadQueryVariables) =>
    this.#query<Api.GetPresignedUploadQuery>(documents.GetPresignedUploadText, variables);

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

  /**
   * Callers that destructure data from the result get the aliased root field.
   */
  async #query<Data extends Aliased>(query: string, variables: object): Promise<Data> {
    return (await this.request<Data>(query, variables)).data;
  }
}
