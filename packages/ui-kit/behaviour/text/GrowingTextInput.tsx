import { useContentHeight } from '@zelto/platform/contentHeight'
import { platformName } from '@zelto/platform/name'
import { type Ref, useImperativeHandle, useRef, useState } from 'react'
import { TextInput, type TextInputProps } from 'react-native'

const isBrowser = platformName === 'web'

/** Without these, a browser would start with two lines, and Enter would add another one. */
const BROWSER_PROPS: TextInputProps = {
  numberOfLines: 1,
  onKeyPress: event => {
    if (event.nativeEvent.key === 'Enter') event.preventDefault()
  },
}

/**
 * A text field for answers in one's own words, such as the dose of a medicine. It grows with its text, so that all of it can be read, and
 * the phone corrects nothing: it might turn Victoza into Victoria. Enter does what it does in a field with one line. Line breaks that are
 * pasted, or were stored before, stay.
 */
export const GrowingTextInput = ({ ref, style, ...props }: TextInputProps & { ref?: Ref<TextInput> }) => {
  const input = useRef<TextInput>(null)
  useImperativeHandle(ref, () => input.current!, [])
  // Phones fit a field without a height to its text by themselves.
  const [height, setHeight] = useState<number>()
  const measuringProps = useContentHeight(input, isBrowser && setHeight)
  return (
    <TextInput
      {...props}
      {...measuringProps}
      {...(isBrowser && BROWSER_PROPS)}
      ref={input}
      multiline
      submitBehavior="blurAndSubmit"
      autoCorrect={false}
      style={[style, { height }]}
    />
  )
}
