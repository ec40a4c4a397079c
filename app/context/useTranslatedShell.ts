import { setDefaultOptions } from '@zelto/platform/navigation'
import { messages } from '@zelto/translations/messages'
import { intlFor } from '@zelto/utils/messages'
import { useEffect } from 'react'

/** The language of the texts that were set last. */
let shellLanguage = ''

/**
 * Translates the texts of the navigation itself, such as "Back". Every screen calls this hook, but only a new language sets the
 * texts again.
 */
export const useTranslatedShell = (language: string) =>
  useEffect(() => {
    if (language === shellLanguage) return
    shellLanguage = language
    const { formatMessage } = intlFor(language)
    setDefaultOptions({
      words: {
        back: formatMessage(messages.back),
        closeMenu: formatMessage(messages.closeMenu),
        tryAgain: formatMessage(messages.tryAgain),
        notLoaded: formatMessage(messages.pageNotLoaded),
        textOf: message => formatMessage(message),
      },
    })
  }, [language])
