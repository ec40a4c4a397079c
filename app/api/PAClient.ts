import { type RestClient } from '@zelto/components/context/clients'
import { del, get, patch, post } from './httpClient'

/** The patient API for one session at one website. */
export class PAClient implements RestClient {
  constructor(
    readonly authToken: string | null,
    readonly websiteURL: string,
  ) {}

  get<Answer = any>(path: string): Promise<Answer> {
    return get(this.websiteURL, path, this.authToken)
  }
  post(path: string, body?: object) {
    return post(this.websiteURL, path, body, this.authToken)
  }
  patch(path: string, body?: object) {
    return patch(this.websiteURL, path, body, this.authToken)
  }
  delete(path: string) {
    return del(this.websiteURL, path, undefined, this.authToken)
  }
}
