import { type Language, sayIn, type BilingualText } from '../language'
import { escapeHtml, pageScript, webPage } from '../server/webPage'

const SEND_FORM = pageScript(import.meta.url, './sendForm.js')

interface Field {
  name: string
  label: BilingualText
  value?: string
  isLong?: boolean
}

interface FormPage {
  language: Language
  title: BilingualText
  /** The path to which the form is sent. */
  action: string
  fields: Field[]
  /** HTML. */
  header?: string
}

/** Creates the HTML of a page with a form. All fields are required. */
export const formPage = ({ language, title, action, fields, header = '' }: FormPage) => {
  const say = sayIn(language)
  const field = ({ name, label, value = '', isLong }: Field) =>
    `<p><label>${escapeHtml(say(...label))}<br>${
      isLong
        ? `<textarea name="${name}" required></textarea>`
        : `<input name="${name}" value="${escapeHtml(value)}" required>`
    }</label></p>`
  return webPage({
    language,
    title: say(...title),
    script: SEND_FORM,
    body: `${header}<main><h1>${escapeHtml(say(...title))}</h1>
<form action="${action}">${fields.map(field).join('')}<button>${say('Send', 'Enviar')}</button></form>
<p role="status" hidden>${say('Thank you. We have got it.', 'Gracias. Lo hemos recibido.')}</p>
<p role="status" class="refused" hidden>${say(
      'That didn’t work. Please try again.',
      'No se pudo enviar. Inténtelo de nuevo.',
    )}</p></main>`,
  })
}
