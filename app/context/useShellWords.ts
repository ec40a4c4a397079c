import { setDefaultOptions } from '@zelto/platform/navigation'
import { messages } from '@zelto/translations/messages'
import { intlFor } from '@zelto/utils/messages'
import { useEffect } from 'react'

let shown = ''

/** Translates the navigation shell's own texts, such as "Back". It acts once for each language, not for each screen. */
export const useShellWords = (language: string) =>
  useEffect(() => {
    if (language === shown) return
    shown = language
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
