import { setDefaultOptions } from '@zelto/platform/navigation'
import { messages } from '@zelto/translations/messages'
import { intlFor } from '@zelto/utils/messages'
import { useEffect } from 'react'

let shown = ''

/** The shell's own words follow the person's language. It is told once, however many screens there are. */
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
