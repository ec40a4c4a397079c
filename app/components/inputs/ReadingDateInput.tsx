/*
 * Shows a date in a box and lets the person change it in a `DateSelector`. A press sets
 * `openedAt`, which mounts the selector, and `onCloseSelector` clears it, which unmounts the
 * selector again. The chosen date goes straight to the caller's `onSelectDate`, so the box shows
 * it only once it comes back as `value`.
 */
import { hideKeyboard } from '@zelto/platform/keyboard'
import { AppText } from '@zelto/theme/AppText'
import { Colors } from '@zelto/theme/colors'
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
import { Theme } from '@zelto/theme/theme'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { DATE_FORMAT, DATE_TIME_FORMAT, TIME_FORMAT } from '@zelto/utils/dateFormats'
import { formatDate } from '@zelto/utils/dates'
import { textLanguage } from '@zelto/utils/messages'
import { useState } from 'react'
import { useIntl } from 'react-intl'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { DateSelector, type DateSelectorProps } from './DateSelector'

/**
 * The default pattern for each `mode`, used unless the caller passes a `format`.
 */
const FORMATS = { date: DATE_FORMAT, datetime: DATE_TIME_FORMAT, time: TIME_FORMAT }

const styles = StyleSheet.create({
  box: {
    justifyContent: 'center',
    minHeight: Sizes.TEXT_INPUT_HEIGHT,
    paddingVertical: Space[2],
    paddingHorizontal: Space[4],
    borderWidth: 1,
    borderColor: Theme.inputBorderColor,
    borderRadius: Sizes.TEXT_INPUT_RADIUS,
    backgroundColor: Colors.white,
  },
  disabled: { backgroundColor: Colors.carbonGray200 },
})

interface Props extends Omit<DateSelectorProps, 'value' | 'maximumDate' | 'onCloseSelector'> {
  /**
   * Null and undefined both mean that there is no date yet.
   */
  value?: Date | null
  /** `now` is the moment at which the picker opens. */
  maximumDate?: Date | 'now'
  /** A pattern of date-fns. */
  format?: string
  /**
   * Stands in the box while there is no `value`, and is then part of the accessibility label, too.
   */
  placeholder?: string
  disabled?: boolean
  style?: StyleProp<ViewStyle>
}

/**
 * A field for the date of a reading, its time, or both. A press opens the picker, which begins with the present moment if there is no
 * `value`.
 */
const ReadingDateInput = ({
  value,
  mode = 'date',
  maximumDate,
  format = FORMATS[mode],
  placeholder,
  disabled = false,
  style,
  ...selectorProps
}: Props) => {
  // The moment of the press, or undefined while the picker is closed. A moment instead of a flag
  // keeps the start value and the `now` limit the same through later renders: a picker opened at
  // 9:05 still has 9:05 as its limit at 9:07. Since closing unmounts the selector, the next press
  // begins with its first step again.
  const [openedAt, setOpenedAt] = useState<Date>()
  const language = textLanguage(useIntl())
  const text = value ? formatDate(value, format, language) : placeholder
  return (
    <>
      <PressTarget
        accessibilityLabel={[selectorProps.title, text].filter(Boolean).join(', ')}
        disabled={disabled}
        pressedOpacity={0.7}
        onPress={() => {
          hideKeyboard()
          setOpenedAt(new Date())
        }}
        style={[styles.box, disabled && styles.disabled, style]}
      >
        <AppText bold={!!value} color={value ? 'oxygenBlue700' : 'carbonGray700'}>
          {text}
        </AppText>
      </PressTarget>
      {openedAt && (
        <DateSelector
          {...selectorProps}
          mode={mode}
          value={value ?? openedAt}
          maximumDate={maximumDate === 'now' ? openedAt : maximumDate}
          onCloseSelector={() => setOpenedAt(undefined)}
        />
      )}
    </>
  )
}

export default ReadingDateInput
