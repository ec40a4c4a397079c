/*
 * Formats the titles, messages and button texts of alerts and prompts in the current language and
 * passes everything else on unchanged.
 */
import {
  alert,
  type DialogButton,
  type DialogOptions,
  prompt,
  type PromptButton,
} from '@zelto/platform/dialogs'
import { useMemo } from 'react'
import { type KitMessage } from '../intl/kitMessage'
import { useZeltoIntl } from '../intl/useZeltoIntl'

type WithMessage<Button> = Omit<Button, 'text'> & { text: KitMessage }
type Prompt = Parameters<typeof prompt>

/** The dialogs of the system, made of kit messages. */
export const useAlert = () => {
  const { formatMessageAccessibility } = useZeltoIntl()
  // Both functions keep their identity until the formatter changes.
  return useMemo(() => {
    // For titles and button texts, which must be strings: a message without a text becomes "". The
    // dialog's message bypasses this and may stay undefined.
    const format = (message?: KitMessage) => formatMessageAccessibility(message) ?? ''
    const formatButtons = <Button extends { text: string }>(buttons?: WithMessage<Button>[]) =>
      buttons?.map(button => ({ ...button, text: format(button.text) }) as unknown as Button)
    return {
      alert: (
        title: KitMessage,
        message?: KitMessage,
        buttons?: WithMessage<DialogButton>[],
        options?: DialogOptions,
      ) => alert(format(title), formatMessageAccessibility(message), formatButtons(buttons), options),
      // A function as `answer` is passed on as it is, a list of buttons gets its texts formatted,
      // and undefined stays undefined.
      prompt: (
        title: KitMessage,
        message?: KitMessage,
        answer?: ((text: string) => void) | WithMessage<PromptButton>[],
        ...rest: [type?: Prompt[3], defaultValue?: Prompt[4], keyboardType?: Prompt[5]]
      ) =>
        prompt(
          format(title),
          formatMessageAccessibility(message),
          typeof answer === 'function' ? answer : formatButtons(answer),
          ...rest,
        ),
    }
  }, [formatMessageAccessibility])
}
