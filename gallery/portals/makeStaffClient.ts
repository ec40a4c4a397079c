import { type RestClient } from '@zelto/components/context/clients'
import { HttpError } from '@zelto/experiences/insurance/HttpError'

const decode = (text: string): unknown => {
  try {
    return text ? JSON.parse(text) : undefined
  } catch {
    return undefined
  }
}

/** Calls the website as its pages for staff do: keys stay as they are, and a failure names nobody. */
export const makeStaffClient = (send: typeof fetch): RestClient => {
  const call = (method: string) => async (path: string, given?: unknown) => {
    const [withoutQuery] = path.split('?')
    const answer = await send(path, {
      method,
      ...(given !== undefined && {
        headers: { 'Content-Type': 'application/json' },
        body: JSON.stringify(given),
      }),
    })
    const { ok, status, statusText } = answer
    if (!ok)
      throw Object.assign(new HttpError(`${method} ${withoutQuery}: ${status}`), { status, statusText })
    const text = await answer.text()
    const decoded = decode(text)
    // A change needs no record in the answer. But a web page comes from elsewhere, such as a proxy.
    const isMissing = method === 'GET' ? decoded === undefined : text.trimStart().startsWith('<')
    if (isMissing) throw new HttpError(`${method} ${withoutQuery}: not readable`)
    return method === 'GET' ? decoded : (decoded ?? {})
  }
  return { get: call('GET'), post: call('POST'), patch: call('PATCH') }
}
