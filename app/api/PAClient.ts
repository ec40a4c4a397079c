import { type RestClient } from '@zelto/components/context/clients'
import { del, get, patch, post, postFormData, put } from './httpClient'

/** The patient API for one session at one website. A call fails with an `ApiErrorRecord`. */
export class PAClient implements RestClient {
  constructor(
    readonly authToken: string | null,
    readonly websiteURL: string,
  ) {}

  get<Answer = any>(path: string): Promise<Answer> {
    return get(this.websiteURL, path, this.authToken)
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
