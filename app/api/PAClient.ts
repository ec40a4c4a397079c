import { type RestClient } from '@zelto/components/context/clients'
import { withoutSecrets } from '@zelto/platform/links'
import { isRecord } from '@zelto/utils/values'
import { del, get, patch, post, postFormData, put } from './httpClient'

/**
 * Calls the REST API of the patient app ("PA") with one session's token. Each method returns the decoded answer, and rejects
 * with an `ApiErrorRecord` if the request fails.
 */
export class PAClient implements RestClient {
  constructor(
    readonly authToken: string | null,
    readonly websiteURL: string,
  ) {}

  /** `isComplete` checks the answer. If it returns false, `get` rejects with an Error, which isn't an `ApiErrorRecord`. */
  async get<Answer = any>(path: string, isComplete?: (answer: unknown) => boolean): Promise<Answer> {
    const answer = await get(this.websiteURL, path, this.authToken)
    if (isComplete && !isComplete(answer))
      throw new Error(`The answer of ${withoutSecrets(path)} is incomplete`)
    return answer
  }
  /** Gets a record with lists under these names. The back end may leave out those that are empty; here they are empty lists. */
  async getLists<Answer extends object>(path: string, ...names: (keyof Answer & string)[]): Promise<Answer> {
    const answer = await this.get(
      path,
      record => isRecord(record) && names.every(name => Array.isArray(record[name] ?? [])),
    )
    return { ...answer, ...Object.fromEntries(names.map(name => [name, answer[name] ?? []])) }
  }
  post<Answer = any>(path: string, body?: object): Promise<Answer> {
    return post(this.websiteURL, path, body, this.authToken)
  }
  postForm<Answer = any>(path: string, form: FormData): Promise<Answer> {
    return postFormData(this.websiteURL, path, form, this.authToken)
  }
  put<Answer = any>(path: string, body?: object): Promise<Answer> {
    return put(this.websiteURL, path, body, this.authToken)
  }
  patch<Answer = any>(path: string, body?: object): Promise<Answer> {
    return patch(this.websiteURL, path, body, this.authToken)
  }
  delete<Answer = any>(path: string, body?: object): Promise<Answer> {
    return del(this.websiteURL, path, body, this.authToken)
  }
}
