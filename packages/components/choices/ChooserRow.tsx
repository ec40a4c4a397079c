import { type ReactElement, type ReactNode } from 'react'
import { View, type ViewProps } from 'react-native'
import { useTheme } from '../styled'

interface Props extends ViewProps {
  question: ReactNode
  /** One for each column. */
  answers: ReactElement[]
  answerTestID?: string
  /** Without it the answers stand below the question. */
  columnWidth?: number
}

/** A row of a `RadioChooser`: a question, and its answers in columns of equal width. */
export const ChooserRow = ({ question, answers, answerTestID, columnWidth, style, ...rest }: Props) => {
  const theme = useTheme()
  const borderWidth = theme.radioChooserBorderWidth
  const borderColor = theme.radioChooserPrimaryBorderColor
  const line = { borderBottomWidth: borderWidth, borderColor }
  if (!columnWidth)
    return (
      <View {...rest} style={[line, { paddingVertical: 12, gap: 12 }, style]}>
        {question}
        {answers.map(answer => (
          <View key={answer.key} testID={answerTestID}>
            {answer}
          </View>
        ))}
      </View>
    )
  const cell = { ...line, minHeight: theme.radioChooserRowHeight }
  const sides = { borderLeftWidth: borderWidth, borderRightWidth: borderWidth }
  return (
    <View {...rest} style={[{ flexDirection: 'row' }, style]}>
      <View style={[cell, { flex: 1, justifyContent: 'center' }]}>{question}</View>
      <View style={[cell, sides, { flexDirection: 'row' }]}>
        {answers.map((answer, index) => (
          <View
            key={answer.key}
            testID={answerTestID}
            style={{
              width: columnWidth,
              justifyContent: 'center',
              borderColor,
              borderLeftWidth: index > 0 ? borderWidth : 0,
            }}
          >
            {answer}
          </View>
        ))}
      </View>
    </View>
  )
}
