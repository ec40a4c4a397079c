import { IconButton } from '@zelto/components/buttons/IconButton'
import { ArrowLeftCircle, ArrowRightCircle } from '@zelto/icons/svgIconsIndex'
import { messages } from '@zelto/translations/messages'
import { BodyText } from '@zelto/ui-kit/components/text/Text'
import { StyleSheet, View } from 'react-native'

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
})

interface Props {
  /** From 0 on. */
  page: number
  count: number
  onChange: (page: number) => void
}

export const PageButtons = ({ page, count, onChange }: Props) => (
  <View style={styles.row}>
    <IconButton
      appearance="minimal"
      labelMessage={messages.previous}
      icon={<ArrowLeftCircle />}
      disabled={page === 0}
      onPress={() => onChange(page - 1)}
    />
    <View role="status">
      <BodyText text={`${page + 1} / ${count}`} />
    </View>
    <IconButton
      appearance="minimal"
      labelMessage={messages.next}
      icon={<ArrowRightCircle />}
      disabled={page >= count - 1}
      onPress={() => onChange(page + 1)}
    />
  </View>
)
