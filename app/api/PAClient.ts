import { type RestClient } from '@zelto/components/context/clients'
import { withoutSecrets } from '@zelto/platform/links'
import { isRecord } from '@zelto/utils/values'
import { del, get, patch, post, postFormData, put } from './httpClient'

/** The patient API for one session at one website. A call fails with an `ApiErrorRecord`. */
export class PAClient implements RestClient {
  constructor(
    readonly authToken: string | null,
    readonly websiteURL: string,
  ) {}

  /** `isWhole` says whether an answer has what its reader can't do without. One that hasn't makes the call fail. */
  async get<Answer = any>(path: string, isWhole?: (answer: unknown) => boolean): Promise<Answer> {
    const answer = await get(this.websiteURL, path, this.authToken)
    if (isWhole && !isWhole(answer)) throw new Error(`The answer of ${withoutSecrets(path)} is incomplete`)
    return answer
  }
  /** Gets a record of lists. The back end may leave out those that are empty. */
  async getLists<Answer extends object>(path: string, ...names: (keyof Answer & string)[]): Promise<Answer> {
    const answer = await this.get(
      path,
      whole => isRecord(whole) && names.every(name => Array.isArray(whole[name] ?? [])),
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
